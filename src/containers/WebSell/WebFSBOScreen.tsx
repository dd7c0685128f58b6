import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const WebFSBOScreen = () => <PlaceholderScreen title="Sell Your Boat" />;
