import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const ProfileForm = () => <PlaceholderScreen title="My Profile" />;
