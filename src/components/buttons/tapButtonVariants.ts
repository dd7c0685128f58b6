/*
 * Defines the looks that `TapButton` picks by variant name. Three are built by `filled` from theme
 * colours on a shared pill shape; the transparent one uses the shape without background or border.
 */
import type { TextStyle, ViewStyle } from 'react-native';

import { legacyColors } from '@/theme';

import { decorativeText } from '../texts/DecorativeText';

/**
 * Keys and values must stay equal, since the type is taken from the keys while callers pass the
 * values.
 */
export const BUTTONS_VARIANTS = {
  primary: 'primary',
  secondary: 'secondary',
  tertiary: 'tertiary',
  transparent: 'transparent',
} as const;

export type ButtonVariant = keyof typeof BUTTONS_VARIANTS;

interface Look {
  button: ViewStyle;
  text: TextStyle;
  /**
   * Unset for "transparent", whose spinner then takes the platform's default colour.
   */
  loader?: string;
}

const pill: ViewStyle = {
  alignSelf: 'stretch',
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: 48,
  paddingHorizontal: 16,
  paddingVertical: 10,
  borderRadius: 25,
};

const label: TextStyle = {
  fontWeight: '600',
  fontSize: 16,
  letterSpacing: 1,
  textAlign: 'center',
};

const filled = ({
  background,
  color,
  border = background,
  loader,
}: {
  background: string;
  color: string;
  /**
   * Falls back to the background, so the border still takes up its 1 unit but blends in.
   */
  border?: string;
  loader: string;
}): Look => ({
  button: {
    ...pill,
    backgroundColor: background,
    borderWidth: 1,
    borderColor: border,
  },
  text: { ...label, color },
  loader,
});

export const looks: Record<ButtonVariant, Look> = {
  primary: filled(legacyColors.buttons.primary),
  secondary: filled(legacyColors.buttons.secondary),
  tertiary: filled(legacyColors.buttons.tertiary),
  transparent: {
    button: pill,
    text: { ...decorativeText, textAlign: 'center', color: legacyColors.accent, fontSize: 14 },
  },
};
