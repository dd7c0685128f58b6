import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const OnboardingScreen = () => <PlaceholderScreen title="Welcome" />;
