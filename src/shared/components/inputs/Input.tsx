/*
 * Wraps React Native's TextInput with a label above, a frame styled by validity and an error text
 * below. Validity and error stay hidden until the field was touched or a submit failed. Focus is
 * tracked here only for styling, and the caller's focus and blur handlers still run.
 */
import { memo, useState, type ComponentProps } from 'react';
import {
  TextInput,
  View,
  type BlurEvent,
  type FocusEvent,
  type TextProps,
  type ViewProps,
} from 'react-native';

import { snakeCase } from '@/shared/lib/snakeCase';
import { legacyColors } from '@/theme';

import { Text, TextSpan } from '../texts/Text';
import { inputStyles as styles } from './inputStyles';

export interface InputProps extends ComponentProps<typeof TextInput> {
  label?: string;
  required?: boolean;
  showInlineError?: boolean;
  inputContainerStyle?: ViewProps['style'];
  /**
   * Turns off editing and select-on-focus, and adds the disabled colour.
   */
  isDisabled?: boolean;
  /**
   * Leaves focus untracked, so the focused colour never applies; the callbacks still fire.
   */
  disableStyleOnFocus?: boolean;
  /** Space between the label and the field. */
  containerSpacing?: number;
  /** The user has left the field at least once. */
  isTouched?: boolean;
  /**
   * True styles the field as valid, false as invalid, and undefined as neither.
   */
  valid?: boolean;
  error?: string;
  /** The form was submitted and was not valid. */
  submitFailed?: boolean;
  labelStyle?: TextProps['style'];
  wrapperStyle?: ViewProps['style'];
}

/**
 * Memoized by shallow comparison, so a style object or callback created anew by the parent makes
 * it render again.
 */
export const Input = memo(function Input({
  label = '',
  required = false,
  multiline = false,
  keyboardType = 'default',
  showInlineError = false,
  style,
  inputContainerStyle,
  isDisabled = false,
  disableStyleOnFocus = false,
  testID = `${snakeCase(label)}_input`,
  accessibilityLabel = label,
  containerSpacing = 8,
  isTouched,
  valid,
  error,
  submitFailed,
  labelStyle,
  wrapperStyle,
  onFocus,
  onBlur,
  ...field
}: InputProps) {
  const [isFocused, setFocused] = useState(false);
  const wasTried = isTouched || submitFailed;
  // Undefined means no verdict yet: with `valid` false on an untried field neither style shows,
  // and once `isTouched` turns true the invalid one does.
  const validity = wasTried ? valid : undefined;

  const handleFocus = (event: FocusEvent) => {
    if (!disableStyleOnFocus) setFocused(true);
    onFocus?.(event);
  };
  const handleBlur = (event: BlurEvent) => {
    if (!disableStyleOnFocus) setFocused(false);
    onBlur?.(event);
  };

  // Order matters twice below. The placeholder colour stands before the spread, so a caller may
  // replace it, while the props after the spread win over the caller's. In the field's style array
  // later entries win: focus over validity, disabled over focus, and the caller's `style` over
  // them all.
  return (
    <View style={[styles.marginBottom, wrapperStyle]}>
      {label !== '' && (
        <Text style={[styles.title, labelStyle]}>
          {label}
          {required && <TextSpan style={styles.required}>*</TextSpan>}
        </Text>
      )}
      <View
        style={[
          styles.inputContainer,
          validity === true && styles.valid,
          validity === false && styles.invalid,
          { borderBottomWidth: 0, marginTop: containerSpacing },
          inputContainerStyle,
        ]}
      >
        <TextInput
          placeholderTextColor={legacyColors.textInput.titleColor}
          {...field}
          testID={testID}
          accessibilityLabel={accessibilityLabel}
          editable={!isDisabled}
          selectTextOnFocus={!isDisabled}
          multiline={multiline}
          returnKeyType={multiline ? 'default' : 'done'}
          submitBehavior={multiline ? 'newline' : 'blurAndSubmit'}
          keyboardType={keyboardType}
          numberOfLines={multiline ? 5 : 1}
          onFocus={handleFocus}
          onBlur={handleBlur}
          style={[
            styles.input,
            multiline && styles.inputTextarea,
            validity === true && styles.success,
            validity === false && styles.error,
            isFocused && styles.focusedInputColor,
            isDisabled && styles.disabledInputColor,
            style,
          ]}
        />
      </View>
      {showInlineError && !!error && wasTried && (
        <Text aria-live="polite" style={styles.inlineErrorText}>
          {error}
        </Text>
      )}
    </View>
  );
});
