import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const SupportScreen = () => <PlaceholderScreen title="Support" />;
