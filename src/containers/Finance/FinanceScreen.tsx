import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const FinanceScreen = () => <PlaceholderScreen title="Finance" />;
