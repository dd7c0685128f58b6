import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const ProfilePage = () => <PlaceholderScreen title="My Boats" />;
