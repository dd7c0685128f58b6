/*
 * Builds the kit's text components from theme sizes. Each component made by looks merges a base
 * style, the style of its variant and the caller's own, then hands the result to TextNode, which
 * puts font, colour and underline before it. Later styles win, so a caller's style can override
 * what is set here.
 */
import {
  Text as PlatformText,
  type StyleProp,
  type TextProps as PlatformTextProps,
  type TextStyle,
} from 'react-native';

import { primaryTheme } from '../theme';

export interface TextProps extends PlatformTextProps {
  color?: string;
  underlined?: boolean;
}

const { colors, sizes } = primaryTheme;
const { font, lineHeight, letterSpacing } = sizes.text;

/** Every text of the seller screens: their font and colour. */
export const TextNode = ({
  color = colors.text.primary,
  underlined = false,
  style,
  ...props
}: TextProps) => (
  <PlatformText
    {...props}
    style={[
      { fontFamily: 'Roboto', color, textDecorationLine: underlined ? 'underline' : 'none' },
      style,
    ]}
  />
);

/**
 * Variant is inferred from the keys of variants alone: NoInfer keeps usual from widening it, so a
 * default that names no listed look is a type error. The component is built once per call, at
 * module load, which keeps its identity stable between renders.
 */
const looks = <Variant extends string>(
  base: TextStyle,
  variants: Record<Variant, TextStyle>,
  usual?: NoInfer<Variant>,
) => {
  // With neither a variant nor a usual one, the lookup yields undefined, which React Native skips.
  // A TextTitle without a variant thus has the base size and line height and no weight of its own.
  const StyledText = ({
    variant = usual,
    style,
    ...props
  }: TextProps & { variant?: Variant; style?: StyleProp<TextStyle> }) => (
    <TextNode {...props} style={[base, variant && variants[variant], style]} />
  );
  return StyledText;
};

const small = { fontSize: font.s14, lineHeight: lineHeight.s20 };

/**
 * The spacing tokens are negated, so a positive token draws the letters closer together. The small
 * looks come after the base and replace its s16 with s14.
 */
export const TextBody = looks(
  { fontSize: font.s16 },
  {
    heavy: { fontWeight: 900, lineHeight: lineHeight.s20, letterSpacing: -letterSpacing['s0.7'] },
    button: { fontWeight: 600, lineHeight: lineHeight.s24 },
    medium: { fontWeight: 500, lineHeight: lineHeight.s20, letterSpacing: -letterSpacing['s0.43'] },
    default: { fontWeight: 400, lineHeight: lineHeight.s24, letterSpacing: -letterSpacing['s0.7'] },
    smallBold: { ...small, fontWeight: 700, letterSpacing: -letterSpacing['s0.3'] },
    smallLabel: { ...small, fontWeight: 600 },
    smallDefault: { ...small, fontWeight: 400 },
    smallSecondary: { ...small, fontWeight: 400, letterSpacing: -letterSpacing['s0.3'] },
  },
  'default',
);

const tightTitle = { letterSpacing: -letterSpacing['s0.43'] };

export const TextTitle = looks(
  { fontSize: font.s18, lineHeight: lineHeight.s24 },
  {
    page: { ...tightTitle, fontWeight: 700 },
    section: { fontWeight: 600 },
    boatName: tightTitle,
    textLink: { ...tightTitle, fontWeight: 400 },
  },
);

/**
 * Both label looks share this object, so a change here alters pill and timestamp alike.
 */
const label = { lineHeight: lineHeight.s16, letterSpacing: -letterSpacing['s0.2'] };

export const TextLabel = looks({ fontSize: font.s10 }, { pill: label, timestamp: label });

export const Text = {
  Body: TextBody,
  Title: TextTitle,
  Label: TextLabel,
  Caption: looks(
    { fontSize: font.s12, lineHeight: lineHeight.s16 },
    {
      tooltip: { fontWeight: 400, letterSpacing: -letterSpacing['s0.43'] },
      info: { fontWeight: 500 },
      italic: { fontWeight: 500, fontStyle: 'italic' },
    },
  ),
  Headline: looks({ fontSize: font.s20, lineHeight: lineHeight.s24 }, { CTA: { fontWeight: 700 } }),
};
