/*
 * Names the theme tokens that are drawn as samples, in the order in which they appear. The lists
 * hold names only, and the values are looked up in the theme when the samples are drawn.
 */
import type { TypographyVariant } from '@/theme';

/**
 * The type checks that each variant exists but not that all of them are listed, so a new variant
 * needs an entry added by hand.
 */
export const TYPOGRAPHY_SAMPLES: readonly [TypographyVariant, label: string, sample: string][] = [
  ['ctaHeadline', 'CTA Headline', 'Create your account'],
  ['pageTitle', 'Page Title', 'Sign up'],
  ['sectionTitle', 'Section Title', 'Your details'],
  ['boatname', 'Boatname', 'Sea Ray Sundancer 320'],
  ['textLink', 'Text Link', 'Learn more'],
  ['bodyDefault', 'Body Default', 'This is the default body text used for most content.'],
  ['heavy', 'Heavy', 'Heavy weight text'],
  ['button', 'Button', 'Submit'],
  ['medium', 'Medium', 'Medium weight text'],
  ['smallBold', 'Small Bold', 'Small bold text'],
  ['smallLabel', 'Small Label', 'Small label text'],
  ['smallDefault', 'Small Default', 'Small default text'],
  ['smallSecondary', 'Small Secondary', 'Small secondary text'],
  ['captionInfo', 'Caption Info', 'Caption or info text'],
  ['tag', 'Tag', 'Tag'],
  ['italic', 'Italic', 'Italic text'],
  ['tooltip', 'Tooltip', 'Tooltip text'],
  ['pill', 'Pill', 'Pill'],
  ['timestamp', 'Timestamp', '2 hours ago'],
];

/**
 * Without as const the elements would be plain strings, and TokenSection could not infer names
 * that index the theme's tables.
 */
export const SPACING_PRIMARY = ['xs', 'sm', 'md', 'lg', 'xl', 'xxl', 'xxxl'] as const;
export const SPACING_SECONDARY = ['s2', 's12', 's20'] as const;
export const RADII = ['sm', 'md', 'lg', 'xl', '2xl'] as const;
export const BORDER_WIDTHS = ['none', 'hairline', 'sm', 'md', 'lg', 'xl', 'xxl'] as const;
/**
 * Unlike the radius and border width tokens, each of these names leads to a pair of values, size
 * and stroke.
 */
export const ICONS = ['button', 's', 'm', 'l', 'xl', 'xxl'] as const;
