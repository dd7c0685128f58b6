import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const ProfileForm = () => <PlaceholderScreen title="My Profile" />;
