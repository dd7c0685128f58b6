/*
 * Draws a button in one of the looks of `tapButtonVariants`, with the caption giving way to a
 * spinner while loading. The caller's styles come after the look's and win, except for the
 * opacity, which follows `disabled`.
 */
import { useMemo } from 'react';
import { ActivityIndicator, TouchableOpacity, type TextProps, type ViewProps } from 'react-native';

import { snakeCase } from '@/lib/snakeCase';

import { Text } from '../texts/Text';
import { BUTTONS_VARIANTS, looks, type ButtonVariant } from './tapButtonVariants';

export interface TapButtonProps {
  text: string;
  handlePress?: () => void;
  variant?: ButtonVariant;
  style?: ViewProps['style'];
  textStyle?: TextProps['style'];
  disabled?: boolean;
  testID?: string;
  /**
   * Changes what is drawn, not what is accepted: a loading button still takes presses unless
   * `disabled` is set as well.
   */
  isLoading?: boolean;
}

export const TapButton = ({
  text,
  handlePress,
  variant = BUTTONS_VARIANTS.primary,
  style,
  textStyle,
  disabled = false,
  testID = `${snakeCase(text)}_button`,
  isLoading = false,
}: TapButtonProps) => {
  const look = looks[variant];
  // Memoised by the identity of `style`, so a caller's inline object, new on each render, rebuilds
  // the array every time.
  const buttonStyle = useMemo(
    () => [look.button, style, { opacity: disabled ? 0.5 : 1 }],
    [look, style, disabled],
  );
  const labelStyle = useMemo(() => [look.text, textStyle], [look, textStyle]);

  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="button"
      aria-busy={isLoading}
      // While the spinner replaces the text, screen readers still need a label.
      accessibilityLabel={isLoading ? text : undefined}
      activeOpacity={disabled ? 1 : 0.8}
      disabled={disabled}
      hitSlop={4}
      onPress={() => handlePress?.()}
      style={buttonStyle}
    >
      {isLoading ? (
        <ActivityIndicator testID={`${snakeCase(text)}_loading`} color={look.loader} />
      ) : (
        <Text style={labelStyle}>{text}</Text>
      )}
    </TouchableOpacity>
  );
};
