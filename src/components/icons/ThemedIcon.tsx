/*
 * Draws a Lucide icon at the size and stroke that the theme gives for a token, centred in a frame
 * of that size.
 */
import Circle from 'lucide-react-native/icons/circle';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme, type IconToken } from '@/theme';

interface Props {
  token: IconToken;
  icon?: typeof Circle;
  color?: string;
  style?: ViewProps['style'];
  testID?: string;
}

export const ThemedIcon = ({ token, icon: Picture = Circle, color, style, testID }: Props) => {
  const theme = useTheme();
  // With `absoluteStrokeWidth` the line keeps this width at any size; otherwise an icon drawn at
  // 48 would double it, as Lucide's grid is 24.
  const { size, stroke } = theme.icon[token];
  return (
    <View testID={testID} style={[styles.frame, { width: size, height: size }, style]}>
      <Picture
        size={size}
        strokeWidth={stroke}
        absoluteStrokeWidth
        color={color ?? theme.colors.basic.icon.primary}
        style={styles.picture}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  picture: { overflow: 'visible' },
});
