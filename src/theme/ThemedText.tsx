/*
 * Draws a React Native Text in one of the theme's typography variants.
 */
import { Text, type TextProps } from 'react-native';

import { useTheme } from './AppThemeProvider';
import type { TypographyVariant } from './typography';

export interface ThemedTextProps extends TextProps {
  variant: TypographyVariant;
  color?: string;
}

export const ThemedText = ({ variant, color, style, ...text }: ThemedTextProps) => {
  const { typography } = useTheme();
  // Later styles win, so the caller's style can override both the colour and the variant.
  return <Text {...text} style={[typography[variant], color ? { color } : null, style]} />;
};
