/*
 * Shows a placeholder page titled "Edit Listing".
 */
import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const EditListingScreen = () => <PlaceholderScreen title="Edit Listing" />;
