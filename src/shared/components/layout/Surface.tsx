/*
 * Renders a container in the theme's surface colour, as a Pressable when `onPress` is given and as
 * a plain View otherwise.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { useTheme } from '@/theme';

interface Props extends ViewProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  /** Makes the whole surface a button. */
  onPress?: () => void;
  /**
   * Matters only together with `onPress`; the plain view does not receive it.
   */
  disabled?: boolean;
}

export const Surface = ({ style, backgroundColor, onPress, disabled, ...view }: Props) => {
  const { colors } = useTheme();
  // The caller's `style` comes last, so it can override even `backgroundColor`.
  const look = [
    styles.surface,
    { backgroundColor: backgroundColor ?? colors.basic.surface.primary },
    style,
  ];
  // The role stands before the spread, so a caller may replace it. Children arrive inside `view`.
  return onPress ? (
    <Pressable
      role="button"
      {...view}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [look, pressed && styles.pressed]}
    />
  ) : (
    <View {...view} style={look} />
  );
};

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  surface: { flex: 1, justifyContent: 'flex-start', alignItems: 'stretch' },
});
