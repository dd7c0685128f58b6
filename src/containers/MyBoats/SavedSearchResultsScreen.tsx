import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const SavedSearchResultsScreen = () => <PlaceholderScreen title="Saved Search" />;
