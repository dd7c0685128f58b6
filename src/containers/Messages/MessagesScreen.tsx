import { PlaceholderPage } from '@/containers/Placeholders/PlaceholderScreen';

export const MessagesScreen = () => <PlaceholderPage title="Messages" />;
