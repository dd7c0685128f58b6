import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const MorePage = () => <PlaceholderScreen title="My Account" />;
