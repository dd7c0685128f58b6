/*
 * Gives the steps of the colour scales their roles, grouped by the kind of element that uses them
 * and often by its state. The theme's index spreads the exports into primaryTheme.colors, so the
 * name of an export is also its key there, and a new export joins the theme by itself. Constants
 * that are not exported are only building blocks. Some groups read others, so their order matters.
 */
import { colorTokens, palette } from './colors';

const { brand, accent, neutral, positive, negative, warning, attention } = colorTokens;

export const action = { primary: brand[700], surface: brand[25] } as const;

/**
 * Has to stand above button, which reads border.secondary while the module loads.
 */
export const border = {
  primary: neutral[100],
  secondary: neutral[300],
  tertiary: neutral[500],
  disabled: brand[400],
  brand: brand[700],
} as const;

/**
 * Both states are equal: a disabled primary button shows its state by its surface, which goes from
 * brand 700 to brand 400 under the same light text.
 */
const onBrand = { default: neutral[25], disabled: neutral[25] };
/**
 * Fills the primary button, and colours the text, icon and border of the secondary one.
 */
const inBrand = { default: brand[700], disabled: brand[400] };

export const button = {
  icon: { primary: onBrand, secondary: inBrand, tertiary: inBrand },
  text: { primary: onBrand, secondary: inBrand, tertiary: inBrand },
  surface: {
    primary: inBrand,
    secondary: { default: neutral[25], disabled: neutral[25] },
    tertiary: { default: neutral[100], disabled: neutral[200] },
  },
  border: {
    primary: inBrand,
    secondary: inBrand,
    tertiary: { default: border.secondary, disabled: border.secondary },
  },
} as const;

/**
 * The first three take the same steps as in text, so an icon matches a text of the same role.
 */
export const icon = {
  primary: neutral[1000],
  secondary: neutral[900],
  tertiary: neutral[800],
  default: brand[700],
  disabled: brand[400],
  link: accent[600],
  positive: positive[800],
  negative: negative[800],
} as const;

export const inlineHelper = {
  text: { default: neutral[900], positive: neutral[900], negative: neutral[900] },
  icon: {
    default: brand[700],
    positive: positive[800],
    negative: negative[800],
    info: brand[700],
  },
} as const;

/**
 * Default, active, success and error differ only in their border. A locked field has the same
 * colour for border and surface, so no outline is seen.
 */
export const input = {
  label: { text: { default: neutral[900], required: negative[700] } },
  field: {
    text: { input: neutral[900] },
    surface: {
      default: neutral[25],
      active: neutral[25],
      success: neutral[25],
      error: neutral[25],
      locked: neutral[100],
    },
    border: {
      default: neutral[300],
      active: brand[700],
      success: positive[800],
      error: negative[800],
      locked: neutral[100],
    },
  },
  helper: { text: neutral[800] },
} as const;

export const link = { text: { default: accent[600] } } as const;

export const selector = {
  text: { default: neutral[1000], selected: neutral[25], disabled: neutral[600] },
  surface: { default: neutral[100], selected: brand[700], disabled: neutral[100] },
  border: { default: { default: neutral[300] } },
} as const;

export const shadow = { primary: palette.dark, secondary: palette.darkBlue } as const;

export const skeleton = {
  primary: neutral[500],
  secondary: neutral[200],
  pulseColors: [neutral[100], neutral[200], neutral[300]],
} as const;

/**
 * Pairs the dark text of a scale with its light surface: inScale(positive) gives positive[950] on
 * positive[100]. The constraint rejects a scale that lacks either step.
 */
const inScale = <Scale extends { 950: string; 100: string }>(scale: Scale) => ({
  text: scale[950],
  surface: scale[100],
});

export const status = {
  info: inScale(brand),
  neutral: inScale(neutral),
  success: inScale(positive),
  error: inScale(negative),
  warning: inScale(warning),
  attention: inScale(attention),
} as const;

export const surface = {
  primary: neutral[25],
  secondary: neutral[200],
  tertiary: neutral[500],
  neutral: neutral[100],
  positive: positive[25],
  negative: negative[25],
} as const;

export const text = {
  action: brand[700],
  primary: neutral[1000],
  secondary: neutral[900],
  tertiary: neutral[800],
  price: accent[1000],
} as const;

/**
 * As in inlineHelper, the text stays the same and the icon tells the state; here the border and
 * surface tell it too.
 */
export const toast = {
  text: { default: text.primary, positive: text.primary, negative: text.primary },
  icon: { default: brand[700], positive: positive[800], negative: negative[800] },
  surface: { default: brand[25], positive: positive[25], negative: negative[25] },
  border: { default: brand[700], positive: positive[800], negative: negative[800] },
} as const;
