/*
 * Connects the kit's input to react-hook-form: it converts the value in both directions and turns
 * the form's state into the flags by which the input decides whether to show its validity.
 */
import {
  useController,
  type FieldPath,
  type FieldValues,
  type UseControllerProps,
} from 'react-hook-form';

import { Input, type InputProps } from './Input';

/**
 * Both functions run on each edit, and the parser receives text that the formatter has already
 * shaped. If it kept the added characters, they would be stored and then formatted again.
 */
export type FieldBinding<Values extends FieldValues, Transformed = Values> = Pick<
  UseControllerProps<Values, FieldPath<Values>, Transformed>,
  'name' | 'control'
> & {
  /** Typed text to stored value. */
  parser?: (text: string) => string;
  /** Stored value to shown text. */
  formatter?: (value: string) => string;
};

type Props<Values extends FieldValues, Transformed> = FieldBinding<Values, Transformed> &
  InputProps & { disableErrorDisplay?: boolean };

/** The kit's input for one field of a form. */
export const ControlledInput = <Values extends FieldValues, Transformed = Values>({
  name,
  control,
  parser,
  formatter,
  disableErrorDisplay,
  ...input
}: Props<Values, Transformed>) => {
  const {
    field: { ref, value, onChange, onBlur },
    fieldState,
    formState,
  } = useController({ name, control });
  // The form's props follow the spread, so they win over props of the same name from the caller.
  return (
    <Input
      {...input}
      ref={ref}
      value={formatter ? formatter(value) : value}
      onChangeText={(text) => onChange(parser ? parser(text) : text)}
      onBlur={onBlur}
      isTouched={fieldState.isTouched}
      valid={disableErrorDisplay || !fieldState.invalid}
      error={fieldState.error?.message}
      submitFailed={formState.isSubmitted && !formState.isValid}
    />
  );
};
