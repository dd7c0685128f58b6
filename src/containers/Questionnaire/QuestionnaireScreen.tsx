import { PlaceholderScreen } from '@/containers/Placeholders/PlaceholderScreen';

export const QuestionnaireScreen = () => <PlaceholderScreen title="Questionnaire" />;
