import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const HomePage = () => <PlaceholderScreen title="Home" />;
