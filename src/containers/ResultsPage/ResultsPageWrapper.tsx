import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const ResultsPageWrapper = () => <PlaceholderScreen title="Search" />;
