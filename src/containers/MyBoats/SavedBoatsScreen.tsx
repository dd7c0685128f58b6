import { PlaceholderPage } from '@/containers/Placeholders/PlaceholderScreen';

export const SavedBoatsScreen = () => <PlaceholderPage title="Saved Boats" />;
