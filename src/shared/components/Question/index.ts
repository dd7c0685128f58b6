export {
  ControlledBooleanQuestion,
  DEFAULT_BOOLEAN_QUESTION_ANSWERS,
} from './ControlledBooleanQuestion';
export { ControlledFreeTextQuestion } from './ControlledFreeTextQuestion';
export { ControlledSingleChoiceQuestion } from './ControlledSingleChoiceQuestion';
export { QuestionOption } from './QuestionOption';
export type { Question } from './types';
