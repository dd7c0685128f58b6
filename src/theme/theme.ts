/*
 * Gathers the token tables into one object and derives its type from the value, so a token added
 * to a table reaches `Theme` by itself.
 */
import { primitiveAlpha } from './primitiveAlpha';
import { primitiveColors } from './primitiveColors';
import { semanticColors } from './semanticColors';
import { borderWidth, icon, radius, spacing } from './sizes';
import { typography } from './typography';

export const theme = {
  typography,
  colors: semanticColors,
  spacing,
  radius,
  borderWidth,
  icon,
  primitives: { colors: primitiveColors, alpha: primitiveAlpha },
} as const;

export type Theme = typeof theme;
