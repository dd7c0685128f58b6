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
  disabled?: boolean;
}

export const Wrapper = ({ style, backgroundColor, onPress, disabled, ...view }: Props) => {
  const { colors } = useTheme();
  const surface = [
    styles.surface,
    { backgroundColor: backgroundColor ?? colors.basic.surface.primary },
    style,
  ];
  return onPress ? (
    <Pressable
      role="button"
      {...view}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [surface, pressed && styles.pressed]}
    />
  ) : (
    <View {...view} style={surface} />
  );
};

const styles = StyleSheet.create({
  pressed: { opacity: 0.6 },
  surface: { flex: 1, justifyContent: 'flex-start', alignItems: 'stretch' },
});
