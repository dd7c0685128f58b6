import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const BoatDetailScreenWrapper = () => <PlaceholderScreen title="Boat Details" />;
