import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const SettingsScreen = () => <PlaceholderScreen title="Settings" />;
