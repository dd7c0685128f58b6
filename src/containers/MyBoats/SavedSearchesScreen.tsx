import { PlaceholderPage } from '@/containers/Placeholders/PlaceholderScreen';

export const SavedSearchesScreen = () => <PlaceholderPage title="Saved Searches" />;
