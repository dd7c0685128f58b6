/*
 * Draws a text button whose caption is put in capitals, with an optional spinner to the left of
 * it. The variant picks background and text colours, and the disabled look is laid over both. The
 * caption also yields the test ID, so new wording means a new ID.
 */
import {
  ActivityIndicator,
  StyleSheet,
  TouchableOpacity,
  type TextProps,
  type ViewProps,
} from 'react-native';

import { snakeCase } from '@/lib/snakeCase';
import { legacyColors } from '@/theme';

import { decorativeText } from '../texts/DecorativeText';
import { Text } from '../texts/Text';

export interface ButtonProps {
  text: string;
  handlePress?: () => void;
  variant?: 'primary' | 'secondary';
  style?: ViewProps['style'];
  textStyles?: TextProps['style'];
  disabled?: boolean;
  /**
   * Adds the spinner beside the caption. With an empty `text` the spinner loses its right margin
   * and sits in the middle.
   */
  showActivityLoader?: boolean;
}

/** The older button, in capitals. New screens take `TapButton`. */
export const Button = ({
  text,
  handlePress,
  variant = 'primary',
  style,
  textStyles,
  disabled = false,
  showActivityLoader = false,
}: ButtonProps) => {
  // In the style arrays below later entries win, so the disabled grey beats even a background
  // passed in `style`.
  const isSecondary = variant === 'secondary';

  return (
    <TouchableOpacity
      testID={`${snakeCase(text)}_button`}
      accessibilityRole="button"
      aria-disabled={disabled}
      activeOpacity={disabled ? 1 : 0.8}
      onPress={() => {
        // The touchable itself stays enabled and the press is dropped here. A spinner blocks
        // nothing: a loading button still calls `handlePress` unless `disabled` is set too.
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
 * Can stand below the component that uses it, because the component body runs only after the
 * module has been evaluated.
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
