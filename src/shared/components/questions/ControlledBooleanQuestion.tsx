/*
 * Asks a question with its options side by side, offering Yes and No when the question brings no
 * answers or an empty list.
 */
import type { FieldValues } from 'react-hook-form';

import { ChoiceQuestion } from './ChoiceQuestion';
import type { QuestionProps } from './types';

/**
 * The field receives these texts, not true or false.
 */
export const DEFAULT_BOOLEAN_QUESTION_ANSWERS = ['Yes', 'No'] as const;

export const ControlledBooleanQuestion = <Values extends FieldValues, Transformed = Values>(
  props: QuestionProps<Values, Transformed>,
) => {
  const { answers } = props.question;
  return (
    <ChoiceQuestion
      {...props}
      layout="row"
      answers={answers?.length ? answers : DEFAULT_BOOLEAN_QUESTION_ANSWERS}
    />
  );
};
