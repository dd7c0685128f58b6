import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const MessageScreen = () => <PlaceholderScreen title="Conversation" />;
