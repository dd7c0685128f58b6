import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const FinanceScreen = () => <PlaceholderScreen title="Finance" />;
