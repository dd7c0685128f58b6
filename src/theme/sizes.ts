/**
 * Fixed number tables for gaps, corner radii, borders and icons; `as const` makes them read-only
 * to the type checker and keeps the exact values in their types.
 */
export const spacing = {
  xs: 4,
  sm: 8,
  md: 16,
  lg: 24,
  xl: 32,
  xxl: 48,
  xxxl: 64,
  s2: 2,
  s12: 12,
  s20: 20,
  s36: 36,
  s60: 60,
} as const;

export const radius = { sm: 4, md: 8, lg: 16, xl: 32, '2xl': 100 } as const;

export const borderWidth = {
  none: 0,
  hairline: 0.5,
  sm: 1,
  md: 1.5,
  lg: 2,
  xl: 3,
  xxl: 6,
} as const;

export const icon = {
  button: { size: 12, stroke: 1 },
  s: { size: 14, stroke: 1 },
  m: { size: 20, stroke: 1.5 },
  l: { size: 24, stroke: 2 },
  xl: { size: 57, stroke: 3 },
  xxl: { size: 114, stroke: 6 },
} as const;

export type IconToken = keyof typeof icon;
