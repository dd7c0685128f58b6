/*
 * Assigns steps of the colour ramps to roles in the interface, such as the border of a button or
 * the icon of a toast. The general roles and two shared groups are built first, and the exported
 * table then combines them with the colours of single components, nested by component, part, and
 * variant or state. Shared groups are used by reference, so a new value in one of them shows in
 * each place that uses it.
 */
import { primitiveColors } from './primitiveColors';

const { brand, accent, neutral, positive, negative, warning, attention } = primitiveColors;

/**
 * Stands apart because component roles below take values from it: basic.text.secondary also
 * colours input labels and inline helpers, and basic.border.secondary the border of a tertiary
 * button.
 */
const basic = {
  surface: {
    primary: neutral[25],
    secondary: neutral[200],
    tertiary: neutral[500],
    neutral: neutral[100],
    positive: positive[25],
    negative: negative[25],
  },
  action: { primary: brand[700], surface: brand[25] },
  text: {
    primary: neutral[1000],
    secondary: neutral[900],
    tertiary: neutral[800],
    action: brand[700],
  },
  icon: {
    primary: neutral[1000],
    secondary: neutral[900],
    tertiary: neutral[800],
    default: brand[700],
    accent: accent[600],
    disabled: brand[400],
    link: accent[600],
    positive: positive[800],
    negative: negative[800],
  },
  border: {
    primary: neutral[100],
    secondary: neutral[300],
    tertiary: neutral[500],
    disabled: brand[400],
    brand: brand[700],
  },
};

/**
 * Serves as both text and icon of a button, so the two match in each state. A disabled primary
 * button keeps its text colour and shows the state by its surface, which goes from brand 700 to
 * 400; a secondary one keeps its surface and changes text and border instead.
 */
const buttonText = {
  primary: { default: neutral[25], disabled: neutral[25] },
  secondary: { default: brand[700], disabled: brand[400] },
  tertiary: { default: brand[700], disabled: brand[400] },
};

/**
 * Used for the icons of inline helpers and for the icons and borders of toasts. Their text has the
 * same colour for all three kinds, so these colours carry the difference.
 */
const feedbackIcon = { default: brand[700], positive: positive[800], negative: negative[800] };

/** Every colour by the role it plays. */
export const semanticColors = {
  basic,
  button: {
    surface: {
      primary: { default: brand[700], disabled: brand[400] },
      secondary: { default: neutral[25], disabled: neutral[25] },
      tertiary: { default: neutral[100], disabled: neutral[200] },
    },
    text: buttonText,
    icon: buttonText,
    border: {
      secondary: { default: brand[700], disabled: brand[400] },
      tertiary: { default: basic.border.secondary, disabled: basic.border.secondary },
    },
  },
  link: { text: { default: accent[600] } },
  input: {
    labelText: basic.text.secondary,
    fieldText: basic.text.secondary,
    helperText: basic.text.tertiary,
    placeholderText: neutral[400],
    fieldSurface: {
      default: neutral[25],
      active: neutral[25],
      success: neutral[25],
      error: neutral[25],
      locked: neutral[100],
    },
    fieldBorder: {
      default: neutral[300],
      focused: brand[700],
      error: negative[800],
      success: positive[800],
      locked: neutral[100],
    },
  },
  status: {
    info: { text: brand[950], surface: brand[100] },
    neutral: { text: neutral[950], surface: neutral[100] },
    success: { text: positive[950], surface: positive[100] },
    error: { text: negative[950], surface: negative[100] },
    warning: { text: warning[950], surface: warning[100] },
    attention: { text: attention[950], surface: attention[100] },
  },
  inlineHelper: {
    text: {
      default: basic.text.secondary,
      positive: basic.text.secondary,
      negative: basic.text.secondary,
    },
    icon: feedbackIcon,
  },
  toast: {
    text: {
      default: basic.text.primary,
      positive: basic.text.primary,
      negative: basic.text.primary,
    },
    icon: feedbackIcon,
    border: feedbackIcon,
    surface: { default: brand[25], positive: positive[25], negative: negative[25] },
  },
  selector: {
    text: { default: neutral[1000], selected: neutral[25], disabled: neutral[600] },
    surface: { default: neutral[100], selected: brand[700], disabled: neutral[100] },
    border: { default: neutral[300] },
  },
  graph: {
    priceGuidance: {
      low: brand[300],
      avg: brand[500],
      high: brand[700],
      unavailable: neutral[500],
    },
  },
} as const;
