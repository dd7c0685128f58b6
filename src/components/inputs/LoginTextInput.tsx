/*
 * Draws a field with an upper-case label and separate looks for valid, invalid, focused and
 * disabled. `useLabelledField` supplies the native input's settings and the focus state. Checking
 * the text is the caller's task: it is told when the user leaves the field and hands the result
 * back as `isValid`.
 */
import type { ComponentRef } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { Text, TextSpan } from '@/components/texts/Text';
import { fonts, legacyColors } from '@/theme';

import { useLabelledField, type LabelledFieldProps } from './useLabelledField';

export type TextField = ComponentRef<typeof TextInput>;

/**
 * `onEndEditing` is declared anew without an event, because it is called from the blur handler and
 * has no event of its own to pass.
 */
export interface LoginTextInputProps extends Omit<LabelledFieldProps, 'onEndEditing'> {
  /** Null or undefined until the text has been validated. */
  isValid?: boolean | null;
  /**
   * Runs whenever the field loses focus, whether or not the text has changed.
   */
  onEndEditing?: () => void;
}

/** The text field of the sign-in and account forms. */
export const LoginTextInput = ({
  required = false,
  isValid,
  style,
  onBlur,
  onEndEditing,
  ...field
}: LoginTextInputProps) => {
  // `onEndEditing` was taken out of `field` in the signature. Left in, it could also reach the
  // native input and run twice where the platform fires that event.
  const { isFocused, settings } = useLabelledField({
    ...field,
    onBlur: (event) => {
      onBlur?.(event);
      // Called on blur, because not every platform's text input fires `onEndEditing`.
      onEndEditing?.();
    },
  });
  const { label = '', isDisabled } = field;

  // Null and undefined match neither strict comparison, so the border stays plain before
  // validation. The focus style comes later in the list and covers the validity colour while the
  // user types.
  return (
    <View>
      {label !== '' && (
        <Text style={styles.label}>
          {label.toUpperCase()}
          {required && <TextSpan style={styles.required}>*</TextSpan>}
        </Text>
      )}
      <View style={styles.box}>
        <TextInput
          {...settings}
          style={[
            styles.field,
            isValid === true && styles.valid,
            isValid === false && styles.invalid,
            isFocused && styles.focused,
            isDisabled && styles.disabled,
            style,
          ]}
        />
      </View>
    </View>
  );
};

const look = legacyColors.textInput;
/**
 * The field's height is fixed, so when focus widens the border from 1 to 2 the extra goes inward
 * and nothing around it moves.
 */
const styles = StyleSheet.create({
  label: { color: look.titleColor, fontSize: 14 },
  required: { color: look.requiredFieldColor, fontSize: 14, fontWeight: 'bold' },
  box: { minHeight: 40, marginTop: 16 },
  field: {
    width: '100%',
    height: 44,
    paddingHorizontal: 12,
    paddingVertical: 0,
    borderWidth: 1,
    borderColor: look.borderColor,
    borderRadius: 6,
    color: look.color,
    backgroundColor: look.background,
    fontFamily: fonts.primary,
    fontSize: 16,
    textAlignVertical: 'center',
  },
  valid: { borderColor: look.successBorderColor },
  invalid: { borderColor: look.errorBorderColor },
  focused: { borderWidth: 2, borderColor: look.focusedBorderColor },
  disabled: { color: look.disabledColor, backgroundColor: look.disabledBackground },
});
