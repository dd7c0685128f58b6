/*
 * Draws a labelled text field with validity colours and an optional message below it.
 * `useLabelledField` turns the shared field props into settings for the native input and reports
 * focus, while the props named in the signature are handled here. Validity is held back until the
 * user has left the field or a submit has failed, so a fresh form does not open full of errors.
 */
import { memo } from 'react';
import { TextInput, View, type TextProps, type ViewProps } from 'react-native';

import { Text, TextSpan } from '../texts/Text';
import { inputStyles as styles } from './inputStyles';
import { useLabelledField, type LabelledFieldProps } from './useLabelledField';

export interface InputProps extends LabelledFieldProps {
  /**
   * The message also needs a non-empty `error` and a field that was touched or failed a submit.
   */
  showInlineError?: boolean;
  inputContainerStyle?: ViewProps['style'];
  /** Space between the label and the field. */
  containerSpacing?: number;
  /** The user has left the field at least once. */
  isTouched?: boolean;
  /**
   * Left undefined, the field gets neither the valid nor the invalid look, even after it was
   * touched.
   */
  valid?: boolean;
  error?: string;
  /** The form was submitted and was not valid. */
  submitFailed?: boolean;
  labelStyle?: TextProps['style'];
  wrapperStyle?: ViewProps['style'];
}

/**
 * The memo compares props shallowly, so a caller that passes a new style object or handler on each
 * render still causes a new render here.
 */
export const Input = memo(function Input({
  required = false,
  multiline = false,
  keyboardType = 'default',
  showInlineError = false,
  style,
  inputContainerStyle,
  containerSpacing = 8,
  isTouched,
  valid,
  error,
  submitFailed,
  labelStyle,
  wrapperStyle,
  ...field
}: InputProps) {
  const { isFocused, settings } = useLabelledField(field);
  // Read from `field` instead of being taken out in the signature, so that both still reach the
  // hook.
  const { label = '', isDisabled } = field;
  const wasTried = isTouched || submitFailed;
  // Has three states: undefined until the field was tried, then whatever `valid` says. The styles
  // below compare with true and false strictly, so undefined matches neither and the field stays
  // neutral.
  const validity = wasTried ? valid : undefined;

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
          {...settings}
          multiline={multiline}
          returnKeyType={multiline ? 'default' : 'done'}
          submitBehavior={multiline ? 'newline' : 'blurAndSubmit'}
          keyboardType={keyboardType}
          numberOfLines={multiline ? 5 : 1}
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
        <Text accessibilityLiveRegion="polite" style={styles.inlineErrorText}>
          {error}
        </Text>
      )}
    </View>
  );
});
