import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const ProfilePage = () => <PlaceholderScreen title="My Boats" />;
