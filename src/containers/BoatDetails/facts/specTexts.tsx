/*
 * Gives the headers and lines of specifications their shared text style.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';

import { legacyColors } from '@/theme';

/**
 * The style comes after the spread props, so a style passed by the caller is replaced, not merged.
 * The same holds for the lines below.
 */
export const SpecHeader = (props: TextProps) => (
  <Text {...props} style={[styles.text, styles.header]} />
);

export const SpecText = (props: TextProps) => (
  <Text {...props} style={[styles.text, styles.line]} />
);

const styles = StyleSheet.create({
  text: { fontFamily: legacyColors.title.family, fontSize: 15, lineHeight: 21, textAlign: 'left' },
  header: { margin: 2, paddingTop: 8, fontWeight: '600', color: legacyColors.title.color },
  line: { marginLeft: 5, paddingTop: 2, color: legacyColors.color.gray5 },
});
