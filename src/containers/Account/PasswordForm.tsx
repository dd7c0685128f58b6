import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const PasswordForm = () => <PlaceholderScreen title="Change Password" />;
