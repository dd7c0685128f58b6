/*
 * Fills the Sell screen with the shared placeholder, giving it only a title.
 */
import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const SellScreen = () => <PlaceholderScreen title="Sell" />;
