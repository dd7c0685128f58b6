/*
 * Asks a question with its options in a column; without answers, only the question's text shows
 * above an empty group.
 */
import type { FieldValues } from 'react-hook-form';

import { ChoiceQuestion } from './ChoiceQuestion';
import type { QuestionProps } from './types';

export const ControlledSingleChoiceQuestion = <Values extends FieldValues, Transformed = Values>(
  props: QuestionProps<Values, Transformed>,
) => <ChoiceQuestion {...props} layout="column" answers={props.question.answers ?? []} />;
