/*
 * Draws a text in the legacy title look; the caller's style comes last in the array and so wins
 * over it.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';

import { legacyColors } from '@/theme';

/** The title of older dropdown fields. */
export const DropDownTitle = ({ style, ...text }: TextProps) => (
  <Text {...text} style={[styles.title, style]} />
);

const styles = StyleSheet.create({
  title: { fontFamily: legacyColors.title.family, fontSize: 14, color: legacyColors.font.light },
});
