import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const PrivacyPolicy = () => <PlaceholderScreen title="Privacy Policy" />;
