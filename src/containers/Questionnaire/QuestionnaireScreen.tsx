import { PlaceholderScreen } from '@/containers/PlaceholderScreen';

export const QuestionnaireScreen = () => <PlaceholderScreen title="Questionnaire" />;
