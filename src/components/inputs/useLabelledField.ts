/*
 * Turns the props of a labelled input into settings for a `TextInput` and a focus flag for its
 * styling.
 */
import { useState, type ComponentProps } from 'react';
import type { TextInput } from 'react-native';

import { snakeCase } from '@/lib/snakeCase';
import { legacyColors } from '@/theme';

export interface LabelledFieldProps extends ComponentProps<typeof TextInput> {
  label?: string;
  required?: boolean;
  isDisabled?: boolean;
  disableStyleOnFocus?: boolean;
}

/** Shared by labelled inputs: tracks focus, derives test id and accessibility label. */
export const useLabelledField = ({
  label = '',
  isDisabled = false,
  disableStyleOnFocus = false,
  testID = `${snakeCase(label)}_input`,
  accessibilityLabel = label,
  onFocus,
  onBlur,
  ...field
}: LabelledFieldProps) => {
  const [isFocused, setIsFocused] = useState(false);
  // The order decides who wins: a caller can replace the placeholder colour, which stands before
  // the spread, but `editable` always follows `isDisabled`.
  const settings: ComponentProps<typeof TextInput> = {
    placeholderTextColor: legacyColors.textInput.titleColor,
    ...field,
    testID,
    accessibilityLabel,
    editable: !isDisabled,
    selectTextOnFocus: !isDisabled,
    onFocus: (event) => {
      // With `disableStyleOnFocus` the flag stays false, yet the caller's `onFocus` is still
      // called.
      setIsFocused(!disableStyleOnFocus);
      onFocus?.(event);
    },
    onBlur: (event) => {
      setIsFocused(false);
      onBlur?.(event);
    },
  };
  return { isFocused, settings };
};
