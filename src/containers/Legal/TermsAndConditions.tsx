import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const TermsAndConditions = () => <PlaceholderScreen title="Terms & Conditions" />;
