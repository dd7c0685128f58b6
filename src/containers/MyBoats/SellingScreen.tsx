/*
 * Shows a placeholder page titled "Selling".
 */
import { PlaceholderPage } from '@/containers/Placeholders/PlaceholderScreen';

export const SellingScreen = () => <PlaceholderPage title="Selling" />;
