/*
 * Gives cards one common shadow from the theme: iOS draws it from the shadow values, Android from
 * elevation.
 */
import { primaryTheme } from '../theme';

const { colors, sizes } = primaryTheme;

export const cardShadow = {
  shadowColor: colors.shadow.secondary,
  shadowOffset: { width: 0, height: sizes.shadow.offset.s2 },
  shadowOpacity: sizes.shadow.opacity['s0.12'],
  shadowRadius: sizes.shadow.radius.s11,
  elevation: sizes.shadow.elevation.s4,
};
