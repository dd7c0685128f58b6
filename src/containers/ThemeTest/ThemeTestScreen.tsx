/*
 * Shows the shared placeholder screen under the title "Theme".
 */
import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const ThemeTestScreen = () => <PlaceholderScreen title="Theme" />;
