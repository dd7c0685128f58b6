/*
 * Builds the text styles with one positional helper and exports them in a single object that also
 * carries the font families. The variant names are derived from the table, so a new entry extends
 * the exported type too.
 */
import type { TextStyle } from 'react-native';

/**
 * Both roles name the same font, so moving a variant from one to the other changes nothing until
 * the values differ.
 */
export const fontFamilies = { display: 'Roboto', text: 'Roboto' } as const;

type Weight = '400' | '500' | '700' | '900';

const variant = (
  family: keyof typeof fontFamilies,
  fontSize: number,
  lineHeight: number,
  fontWeight: Weight,
  letterSpacing: number,
) => ({ fontFamily: fontFamilies[family], fontSize, lineHeight, fontWeight, letterSpacing });

/**
 * `satisfies` checks each entry against TextStyle yet keeps the literal keys that
 * TypographyVariant is made of; a Record<string, TextStyle> annotation would widen them to string.
 */
const variants = {
  ctaHeadline: variant('display', 20, 24, '700', 0),
  pageTitle: variant('display', 18, 24, '700', 0.75),
  sectionTitle: variant('text', 18, 24, '700', 0),
  boatname: variant('text', 18, 24, '500', -0.43),
  textLink: variant('text', 18, 24, '400', -0.43),
  bodyDefault: variant('text', 16, 24, '400', -0.7),
  heavy: variant('text', 16, 20, '900', -0.7),
  button: variant('text', 16, 24, '700', 0),
  medium: variant('text', 16, 20, '500', -0.43),
  smallBold: variant('text', 14, 20, '700', -0.3),
  smallLabel: variant('text', 14, 20, '700', 0),
  smallDefault: variant('text', 14, 20, '400', 0),
  smallSecondary: variant('text', 14, 20, '400', -0.3),
  captionInfo: variant('text', 12, 16, '500', 0.06),
  tag: variant('text', 12, 16, '700', -0.43),
  italic: { ...variant('text', 12, 16, '500', 0.06), fontStyle: 'italic' },
  tooltip: variant('text', 12, 16, '400', -0.43),
  pill: variant('text', 10, 16, '500', 0.2),
  timestamp: variant('text', 10, 16, '500', 0.2),
  titleMedium: variant('text', 18, 24, '400', -0.43),
} satisfies Record<string, TextStyle>;

export type TypographyVariant = keyof typeof variants;

export const typography: Record<TypographyVariant, TextStyle> & {
  fontFamilies: typeof fontFamilies;
} = { fontFamilies, ...variants };
