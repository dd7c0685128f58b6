import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '@/theme';

interface Props extends ViewProps {
  backgroundColor?: string;
  /** Makes the whole surface a button. */
  onPress?: () => void;
  disabled?: boolean;
}

/** A column on the theme's surface colour that fills the space it is given. */
export const Wrapper = ({ style, backgroundColor, onPress, disabled, ...view }: Props) => {
  const { colors } = useTheme();
  const look = [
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
      style={({ pressed }) => [look, pressed && styles.pressed]}
    />
  ) : (
    <View {...view} style={look} />
  );
};

const styles = StyleSheet.create({
  // Not `flex: 1`: a caller's style could not bring the surface back to the height of its content.
  surface: { flexGrow: 1, flexShrink: 1, alignSelf: 'stretch' },
  pressed: { opacity: 0.6 },
});
