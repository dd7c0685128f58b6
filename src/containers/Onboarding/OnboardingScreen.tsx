import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const OnboardingScreen = () => <PlaceholderScreen title="Welcome" />;
