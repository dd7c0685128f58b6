/*
 * Draws a button styled by the `looks` entry of its variant, which supplies the button style, the
 * text style and the spinner colour. While loading, the spinner takes the place of the text.
 */
import { useMemo } from 'react';
import {
  ActivityIndicator,
  TouchableOpacity,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { snakeCase } from '@/shared/lib/snakeCase';

import { Text } from '../texts/Text';
import { BUTTONS_VARIANTS, looks, type ButtonVariant } from './tapButtonVariants';

export interface TapButtonProps {
  text: string;
  handlePress?: () => void;
  variant?: ButtonVariant;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  testID?: string;
  /** Names the text; the button itself is always named after its text. */
  accessibilityLabel?: string;
  /**
   * Swaps the text for a spinner but does not block presses; only `disabled` does that.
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
  accessibilityLabel,
  isLoading = false,
}: TapButtonProps) => {
  const look = looks[variant];
  // The opacity comes last, so it wins over one in the caller's `style`. A style object created
  // anew at each render makes the memo recompute each time.
  const buttonStyle = useMemo(
    () => [look.button, style, { opacity: disabled ? 0.5 : 1 }],
    [look, style, disabled],
  );
  const labelStyle = useMemo(() => [look.text, textStyle], [look, textStyle]);
  // Marks only the text's default name: a secondary 'Pay' becomes 'Secondary Pay Button Text',
  // another variant gives 'Pay Button Text'.
  const prefix = variant === BUTTONS_VARIANTS.secondary ? 'Secondary ' : '';

  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={`${text} Button`}
      activeOpacity={disabled ? 1 : 0.8}
      disabled={disabled}
      hitSlop={4}
      onPress={() => handlePress?.()}
      style={buttonStyle}
    >
      {isLoading ? (
        <ActivityIndicator testID={`${snakeCase(text)}_loading`} color={look.loader} />
      ) : (
        <Text
          accessibilityLabel={accessibilityLabel ?? `${prefix}${text} Button Text`}
          style={labelStyle}
        >
          {text}
        </Text>
      )}
    </TouchableOpacity>
  );
};
