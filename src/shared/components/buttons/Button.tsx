/*
 * Draws a touchable button with its text in capitals, filled for the primary variant and
 * transparent for the secondary. The text also yields the test id and, unless the caller gives a
 * label, the accessibility names. In the style arrays the disabled look comes last, so it
 * overrides both the variant and the caller's styles.
 */
import {
  ActivityIndicator,
  StyleSheet,
  TouchableOpacity,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { snakeCase } from '@/shared/lib/snakeCase';
import { legacyColors } from '@/theme';

import { decorativeText } from '../texts/DecorativeText';
import { Text } from '../texts/Text';

export interface ButtonProps {
  text: string;
  handlePress?: () => void;
  variant?: 'primary' | 'secondary';
  style?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  disabled?: boolean;
  /**
   * Adds a spinner before the text, with a 10-point gap unless the text is empty; it does not
   * block presses.
   */
  showActivityLoader?: boolean;
  accessibilityLabel?: string;
}

/**
 * A secondary 'Save' gives 'Save Button' and 'Secondary Save Button Text'. A given label replaces
 * both, so button and text then share one name.
 */
const getAccessibilityLabels = (text: string, isSecondary: boolean, label?: string) => ({
  button: label ?? `${text} Button`,
  text: label ?? `${isSecondary ? 'Secondary ' : ''}${text} Button Text`,
});

/** The older button, in capitals. New screens take `TapButton`. */
export const Button = ({
  text,
  handlePress,
  variant = 'primary',
  style,
  textStyles,
  disabled = false,
  showActivityLoader = false,
  accessibilityLabel,
}: ButtonProps) => {
  const isSecondary = variant === 'secondary';
  const labels = getAccessibilityLabels(text, isSecondary, accessibilityLabel);

  return (
    <TouchableOpacity
      testID={`${snakeCase(text)}_button`}
      accessibilityRole="button"
      accessibilityLabel={labels.button}
      accessibilityState={{ disabled }}
      activeOpacity={disabled ? 1 : 0.8}
      onPress={() => {
        // The touchable is not given `disabled`, so this check is what stops the press; the
        // opacity of 1 above only removes the visual feedback.
        if (!disabled) handlePress?.();
      }}
      style={[styles.button, !isSecondary && styles.primary, style, disabled && styles.disabled]}
    >
      {showActivityLoader && (
        <ActivityIndicator
          color={isSecondary ? SECONDARY_COLOR : '#FFF'}
          style={text ? styles.loader : null}
        />
      )}
      <Text
        accessibilityLabel={labels.text}
        style={[
          styles.text,
          isSecondary ? styles.secondaryText : styles.primaryText,
          textStyles,
          disabled && styles.disabledText,
        ]}
      >
        {text.toUpperCase()}
      </Text>
    </TouchableOpacity>
  );
};

/**
 * Standing below the component is fine, because the component reads it when it renders, after the
 * module has loaded.
 */
const SECONDARY_COLOR = '#139af4';

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 16,
    borderRadius: 2,
    backgroundColor: 'transparent',
  },
  primary: { backgroundColor: legacyColors.button },
  disabled: { backgroundColor: 'grey' },
  disabledText: { color: legacyColors.card },
  loader: { marginRight: 10 },
  text: { ...decorativeText, textAlign: 'center' },
  primaryText: {
    color: legacyColors.card,
    fontSize: 15,
    fontWeight: '500',
  },
  secondaryText: { color: SECONDARY_COLOR, fontSize: 14 },
});
