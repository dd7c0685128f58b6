/*
 * Lays out a form input with its title above and either an error or a help text below. The variant
 * drives everything: it is passed into the child as `state`, and it decides which of the two texts
 * may appear.
 */
import { cloneElement, isValidElement, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type HostInstance, type ViewProps } from 'react-native';

import { Text } from '../kit/Text';
import { ToastToken } from '../kit/Toast';
import { primaryTheme } from '../theme';
import type { InputState } from './BaseInput';

const { colors, sizes } = primaryTheme;
const { spacing } = sizes;

/**
 * The success and error values are spelled like the matching `InputState`, which lets a variant be
 * handed to the input unchanged.
 */
export const FieldVariant = { Default: 'default', Success: 'success', Error: 'error' } as const;

interface Props {
  ref?: Ref<HostInstance>;
  title?: string;
  /**
   * Only adds the asterisk to the title, so it has no effect without one.
   */
  required?: boolean;
  variant?: (typeof FieldVariant)[keyof typeof FieldVariant];
  errorMessage?: string;
  /** Hidden while an error message is shown. */
  helpText?: string;
  containerStyle?: ViewProps['style'];
  /**
   * Only a single element can take on the variant, and it then loses its own `state`, even
   * "disabled". Several children or plain text are rendered as they are.
   */
  children: ReactNode;
}

/** An input under its title, which takes on the look of the field's validation. */
export const Field = ({
  ref,
  title,
  required = false,
  variant = FieldVariant.Default,
  errorMessage,
  helpText,
  containerStyle,
  children,
}: Props) => {
  // The variant decides, not the message: an `errorMessage` with another variant is not shown, and
  // an error without a message hides the help text as well.
  const hasError = variant === FieldVariant.Error;
  return (
    <View ref={ref} style={containerStyle}>
      {!!title && (
        <Text.Body
          variant="smallLabel"
          color={colors.input.label.text.default}
          style={styles.title}
        >
          {title}
          {required && (
            <Text.Body variant="smallLabel" color={colors.input.label.text.required}>
              *
            </Text.Body>
          )}
        </Text.Body>
      )}
      {variant !== FieldVariant.Default && isValidElement<{ state?: InputState }>(children)
        ? cloneElement(children, { state: variant })
        : children}
      {hasError && !!errorMessage && (
        <ToastToken text={errorMessage} variant="negative" containerStyle={styles.error} />
      )}
      {!hasError && !!helpText && (
        <View style={styles.help}>
          <Text.Caption variant="tooltip" color={colors.text.tertiary}>
            {helpText}
          </Text.Caption>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: spacing.vs4 },
  error: { marginTop: spacing.mvs4 },
  help: { marginTop: spacing.mvs4, paddingHorizontal: spacing.ms12 },
});
