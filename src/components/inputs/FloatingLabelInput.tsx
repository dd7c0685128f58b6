/*
 * Renders a text field in one of two layouts: with a label that floats above the text, or with an
 * ordinary placeholder. Both use the same settings, box style and error caption. In the floating
 * layout the label moves up while the field has focus or holds text, and returns when it is left
 * empty.
 */
import { useState, type ComponentProps } from 'react';
import { TextInput, View, type TextInputProps, type TextProps } from 'react-native';

import { colors } from '@/theme';

import { Caption } from '../texts/AppText';

import { FloatingLabel } from './FloatingLabel';
import { styles } from './floatingLabelInputStyles';

interface Props extends Pick<
  TextInputProps,
  | 'value'
  | 'placeholder'
  | 'numberOfLines'
  | 'editable'
  | 'inputMode'
  | 'onChangeText'
  | 'accessibilityLabel'
  | 'returnKeyType'
  | 'testID'
> {
  ref?: ComponentProps<typeof TextInput>['ref'];
  multiLine?: boolean;
  /**
   * Limits the shown text, so characters added by a formatter count too: `12-34` takes five.
   */
  maxCharacters?: number;
  hasError?: boolean;
  errorMessage?: string;
  /**
   * Chooses the layout with the moving label.
   */
  floatingPlaceholder?: boolean;
  isMandatory?: boolean;
  style?: TextProps['style'];
}

export const FloatingLabelInput = ({
  value,
  placeholder,
  editable,
  multiLine,
  inputMode,
  maxCharacters,
  hasError,
  errorMessage,
  floatingPlaceholder,
  isMandatory,
  accessibilityLabel = placeholder,
  testID = 'form-text-input',
  style,
  ...field
}: Props) => {
  // Set by the handlers of the floating layout; the plain one registers none.
  const [isFocused, setFocused] = useState(false);
  // The fixed choices follow the spread and so win over it. `placeholder` is missing on purpose:
  // the floating layout already draws it as the label, and passing it here would show it twice.
  const settings = {
    ...field,
    value,
    editable,
    accessibilityLabel,
    testID,
    multiline: multiLine,
    maxLength: maxCharacters,
    allowFontScaling: false,
    autoCorrect: false,
    autoComplete: 'off',
  } as const;
  // Later styles win where they set the same property, so an error outranks focus and a disabled
  // field outranks both. The strict comparison matters because an undefined `editable` means that
  // the field can be edited.
  const boxStyle = [
    styles.box,
    isFocused && styles.focusedBox,
    hasError && styles.errorBox,
    editable === false && styles.disabledBox,
  ];

  return (
    <View style={styles.wrapper}>
      {floatingPlaceholder ? (
        <View style={boxStyle}>
          <FloatingLabel
            text={placeholder}
            isMandatory={isMandatory}
            isFloated={isFocused || !!value}
          />
          <TextInput
            {...settings}
            inputMode={inputMode}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            style={[styles.field, multiLine && styles.multiLineField, style]}
          />
        </View>
      ) : (
        <TextInput
          {...settings}
          placeholder={placeholder}
          placeholderTextColor={colors.grayDarker}
          style={[
            boxStyle,
            styles.field,
            multiLine ? styles.multiLineField : styles.plainField,
            hasError && styles.errorText,
          ]}
        />
      )}
      {!!errorMessage && (
        <Caption
          testID="form-input-error"
          accessibilityLiveRegion="polite"
          color="red"
          fontSize="xsMinus"
          fontWeight="normal"
          style={styles.errorMessage}
        >
          {errorMessage}
        </Caption>
      )}
    </View>
  );
};
