/*
 * Draws text in one of a fixed set of looks, `body1` unless told otherwise. The variant overrides
 * the colour of the underlying `Text`, and the caller's style overrides the variant.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type TextProps } from 'react-native';

import { legacyColors } from '@/theme';

import { Text } from './Text';

const { title, font } = legacyColors;

const variants = StyleSheet.create({
  headline: { color: title.color, fontSize: 24, fontWeight: '600', marginBottom: 6 },
  title: { color: title.color, fontSize: 20, fontWeight: 'normal', marginBottom: 6 },
  tagline: { color: font.light, fontSize: 18, fontWeight: 'normal', marginBottom: 6 },
  button: { color: font.light, fontSize: 14, fontWeight: '600', textAlign: 'center' },
  body1: { color: font.color, fontSize: 16, marginBottom: 6 },
  body2: { color: font.light, fontSize: 16, marginBottom: 6 },
});

/**
 * Other text props, such as `testID` or `numberOfLines`, are not accepted and would have to be
 * passed on explicitly.
 */
interface Props {
  variant?: keyof typeof variants;
  style?: TextProps['style'];
  children?: ReactNode;
}

export const Typography = ({ variant = 'body1', style, children }: Props) => (
  <Text style={[variants[variant], style]}>{children}</Text>
);
