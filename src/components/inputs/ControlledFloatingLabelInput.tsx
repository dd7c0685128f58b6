/*
 * Binds a floating label field to one field of a react-hook-form form. Typed text passes through
 * `parser` into the form, and the stored value passes through `formatter` back to the screen. The
 * user edits the formatted text, so the parser has to cope with whatever the formatter adds.
 */
import { useController, type FieldValues } from 'react-hook-form';
import type { InputModeOptions, KeyboardTypeOptions, TextInputProps } from 'react-native';

import type { FieldBinding } from './ControlledInput';

import { FloatingLabelInput } from './FloatingLabelInput';

/**
 * Keyboard types without an entry here fall back to `text` where the map is read.
 */
const keyboardTypeToInputMode: Partial<Record<KeyboardTypeOptions, InputModeOptions>> = {
  default: 'text',
  'email-address': 'email',
  'phone-pad': 'tel',
  numeric: 'numeric',
  'number-pad': 'numeric',
  'decimal-pad': 'decimal',
  url: 'url',
};

type Props<Values extends FieldValues, Transformed> = FieldBinding<Values, Transformed> &
  Pick<
    TextInputProps,
    'placeholder' | 'keyboardType' | 'maxLength' | 'testID' | 'accessibilityLabel' | 'returnKeyType'
  > & { isDisabled?: boolean; required?: boolean; multiLine?: boolean };

export const ControlledFloatingLabelInput = <Values extends FieldValues, Transformed = Values>({
  name,
  control,
  parser,
  formatter,
  keyboardType = 'default',
  isDisabled = false,
  required = false,
  maxLength,
  multiLine = false,
  ...input
}: Props<Values, Transformed>) => {
  const {
    field: { ref, value: stored, onChange },
    fieldState,
    formState,
  } = useController({ name, control });
  // Errors stay hidden until the first submit, even when validation has already found one.
  const error = formState.isSubmitted ? fieldState.error : undefined;
  // A field without a value yet is shown as empty text, so the formatter gets a string and not
  // undefined or null.
  const value = stored ?? '';

  return (
    <FloatingLabelInput
      {...input}
      ref={ref}
      floatingPlaceholder
      value={formatter ? formatter(value) : value}
      onChangeText={(text) => onChange(parser ? parser(text) : text)}
      inputMode={keyboardTypeToInputMode[keyboardType] ?? 'text'}
      editable={!isDisabled}
      isMandatory={required}
      maxCharacters={maxLength}
      multiLine={multiLine}
      numberOfLines={multiLine ? 5 : 1}
      hasError={!!error}
      errorMessage={error?.message}
    />
  );
};
