import type { ComponentProps } from 'react';
import { StyleSheet, Text as PlainText } from 'react-native';

import { fonts, legacyColors } from '@/theme';

/** A piece inside a text: it looks like its surroundings, apart from its own style. */
export const TextSpan = PlainText;

/** The text of every screen: the app's font and colour are set here. */
export const Text = ({ style, ...text }: ComponentProps<typeof PlainText>) => (
  <PlainText {...text} style={[styles.text, style]} />
);

const styles = StyleSheet.create({
  text: { color: legacyColors.color.text, fontFamily: fonts.primary },
});
