/*
 * Draws a text whose size, weight and capitals come from a named variant, while single props can
 * replace each of the three. The caller's `style` comes last in the list and so wins over both.
 * The heading and body components are the same component with the variant fixed.
 */
import { StyleSheet, type TextProps } from 'react-native';

import { colors, dimensions } from '@/theme';

import { Text } from './Text';

interface Look {
  fontSize: keyof typeof dimensions.fontSize;
  fontWeight: keyof typeof dimensions.fontWeight;
  uppercase?: boolean;
}

/**
 * `satisfies` checks the entries but keeps their exact keys, from which `Variant` is derived; a
 * new entry is therefore accepted as a variant at once.
 */
const VARIANT_CONFIG = {
  h1: { fontSize: 'xl', fontWeight: 'bold', uppercase: true },
  h2: { fontSize: 'md', fontWeight: 'bold', uppercase: true },
  h3: { fontSize: 'sm', fontWeight: 'bold', uppercase: true },
  body: { fontSize: 'sm', fontWeight: 'normal' },
  bodySmall: { fontSize: 'xs', fontWeight: 'normal' },
  caption: { fontSize: 'xxs', fontWeight: 'light' },
} satisfies Record<string, Look>;

type Variant = keyof typeof VARIANT_CONFIG;

/**
 * Only a default: it stands before the spread props, so a caller's own multiplier replaces it.
 */
const MAX_FONT_SIZE_MULTIPLIER = 1.1;

interface Props extends TextProps, Partial<Look> {
  variant?: Variant;
  color?: keyof typeof colors;
}

/** The texts of the floating-label input; any other takes `Text`, or the theme's `ThemedText`. */
export const AppText = ({
  variant = 'body',
  fontWeight,
  uppercase,
  color = 'blackDark',
  fontSize,
  style,
  ...text
}: Props) => {
  // Props win through `??`, so `uppercase={false}` turns off the capitals of an h1, where `||`
  // would bring them back.
  const look: Look = VARIANT_CONFIG[variant];
  return (
    <Text
      maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
      {...text}
      style={[
        {
          color: colors[color],
          fontSize: dimensions.fontSize[fontSize ?? look.fontSize],
          fontWeight: dimensions.fontWeight[fontWeight ?? look.fontWeight],
        },
        (uppercase ?? look.uppercase) && styles.uppercase,
        style,
      ]}
    />
  );
};

/**
 * Call it at module level only: a component created during a render is a new type each time and
 * would be remounted.
 */
const inVariant = (variant: Variant) => {
  const VariantText = (props: Omit<Props, 'variant'>) => <AppText {...props} variant={variant} />;
  return VariantText;
};

export const H1 = inVariant('h1');
export const H2 = inVariant('h2');
export const H3 = inVariant('h3');
export const Body = inVariant('body');
export const BodySmall = inVariant('bodySmall');
export const Caption = inVariant('caption');

const styles = StyleSheet.create({
  uppercase: { textTransform: 'uppercase' },
});
