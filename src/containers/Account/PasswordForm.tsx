import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const PasswordForm = () => <PlaceholderScreen title="Change Password" />;
