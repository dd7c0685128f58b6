/*
 * Shows the shared placeholder screen under the title "Sell Your Boat".
 */
import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const WebFSBOScreen = () => <PlaceholderScreen title="Sell Your Boat" />;
