/*
 * Styles a plain text input, its text area form and its states, together with the title and the
 * error text around it. The state entries hold only what differs from `input`, so they take effect
 * only when they come after it in a style array.
 */
import { StyleSheet } from 'react-native';

import { fonts, legacyColors } from '@/theme';

const { textInput, border } = legacyColors;

/**
 * `focusedInputColor` and `error` both set `borderColor`, so whichever comes later decides the
 * colour of a focused input with an error. `success` and `valid` repeat the ordinary border
 * colour. `inputTextarea` has to undo the fixed height of 40 with `auto`, or its minimum of 90
 * could not grow with the text.
 */
export const inputStyles = StyleSheet.create({
  input: {
    flexGrow: 1,
    width: '100%',
    height: 40,
    minHeight: 40,
    paddingHorizontal: 16,
    paddingVertical: 0,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: border,
    backgroundColor: textInput.background,
    color: textInput.color,
    fontFamily: fonts.primary,
    fontSize: 16,
  },
  inputTextarea: {
    height: 'auto',
    minHeight: 90,
    paddingVertical: 10,
    textAlignVertical: 'top',
  },
  success: { borderColor: border },
  error: { borderColor: textInput.errorBorderColor },
  // The border is one point wider and the padding one less, so that the text does not move.
  focusedInputColor: {
    paddingHorizontal: 15,
    borderWidth: 2,
    borderColor: textInput.focusedBorderColor,
  },
  disabledInputColor: {
    backgroundColor: textInput.disabledBackground,
    color: textInput.disabledColor,
  },
  inputContainer: {
    minHeight: 40,
    marginTop: 8,
    borderBottomWidth: 1,
    borderBottomColor: textInput.inputContainerBorder,
  },
  valid: { borderColor: border },
  invalid: { borderColor: textInput.invalidFieldColor },
  title: {
    color: textInput.titleColor,
    fontSize: 16,
    fontStyle: 'normal',
    fontWeight: '400',
    lineHeight: 16,
  },
  required: { color: textInput.requiredFieldColor, fontSize: 16, fontWeight: 'bold' },
  inlineErrorText: {
    marginTop: 3,
    color: textInput.errorBorderColor,
    fontSize: 12,
  },
  marginBottom: { marginBottom: 16 },
});
