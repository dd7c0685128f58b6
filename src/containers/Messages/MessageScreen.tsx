import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const MessageScreen = () => <PlaceholderScreen title="Conversation" />;
