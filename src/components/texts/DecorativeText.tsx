/*
 * Layers a fixed decorative look, an optional colour and size, and the caller's style, in that
 * order, so that later entries win.
 */
import { StyleSheet, type TextProps, type TextStyle } from 'react-native';

import { legacyColors } from '@/theme';

import { Text } from './Text';

export const decorativeText: TextStyle = {
  color: legacyColors.title.color,
  backgroundColor: 'transparent',
  fontSize: 16,
  letterSpacing: 1,
};

interface DecorativeTextProps extends TextProps {
  color?: string;
  /** A size text such as "16px". */
  size?: string;
}

/**
 * `parseFloat` drops the unit, as the style needs a number: "16px" becomes 16. An empty colour or
 * size keeps the default.
 */
export const DecorativeText = ({ color, size, style, ...text }: DecorativeTextProps) => (
  <Text
    {...text}
    style={[
      decorativeText,
      color ? { color } : null,
      size ? { fontSize: parseFloat(size) } : null,
      style,
    ]}
  />
);

/**
 * Stretching gives the text its parent's width in a column; without it there may be no room to
 * centre in.
 */
export const CenteredDecorativeText = ({ style, ...text }: DecorativeTextProps) => (
  <DecorativeText {...text} style={[styles.centered, style]} />
);

const styles = StyleSheet.create({ centered: { alignSelf: 'stretch', textAlign: 'center' } });
