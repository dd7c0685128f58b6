/*
 * Centres decorative text across the full width of its parent; the caller's `style` comes last and
 * can override that.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { DecorativeText } from './DecorativeText';

export const CenteredDecorativeText = ({
  style,
  ...text
}: ComponentProps<typeof DecorativeText>) => (
  <DecorativeText {...text} style={[styles.text, style]} />
);

const styles = StyleSheet.create({ text: { alignSelf: 'stretch', textAlign: 'center' } });
