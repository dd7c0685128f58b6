import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const SellScreen = () => <PlaceholderScreen title="Sell" />;
