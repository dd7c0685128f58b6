/*
 * Shows a placeholder page titled "Support".
 */
import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const SupportScreen = () => <PlaceholderScreen title="Support" />;
