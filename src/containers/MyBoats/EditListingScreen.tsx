import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const EditListingScreen = () => <PlaceholderScreen title="Edit Listing" />;
