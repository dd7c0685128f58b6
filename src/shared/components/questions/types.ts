/*
 * Describes a question and the props that tie it to a form field.
 */
import type { FieldValues } from 'react-hook-form';

import type { FieldBinding } from '../inputs/ControlledInput';

export interface Question {
  question: string;
  /**
   * May be absent; each question component decides what that means.
   */
  answers?: readonly string[];
}

export type QuestionProps<Values extends FieldValues, Transformed> = Pick<
  FieldBinding<Values, Transformed>,
  'name' | 'control'
> & { question: Question };
