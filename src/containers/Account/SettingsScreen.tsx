import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const SettingsScreen = () => <PlaceholderScreen title="Settings" />;
