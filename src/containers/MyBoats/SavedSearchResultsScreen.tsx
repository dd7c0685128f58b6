/*
 * Shows a placeholder page titled "Saved Search".
 */
import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const SavedSearchResultsScreen = () => <PlaceholderScreen title="Saved Search" />;
