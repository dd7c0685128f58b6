import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const MorePage = () => <PlaceholderScreen title="My Account" />;
