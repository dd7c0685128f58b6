/*
 * Holds the looks of the filter button as one table keyed by variant name. The `Record` type makes
 * the compiler demand an entry for each name, so a variant can't be added without its look.
 */
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { legacyColors } from '@/theme';

const { secondary, gray1, white } = legacyColors.color;

export type FilterButtonVariant = 'default' | 'chip' | 'nlp';

interface Look {
  /**
   * Absent for "default", whose icon then stands without a frame.
   */
  container?: ViewStyle;
  badge: ViewStyle;
  badgeText: TextStyle;
  /**
   * Order of rendering relative to the icon. It moves the badge only for "nlp", where it sits in
   * the row; the others position theirs absolutely.
   */
  badgePosition: 'before' | 'after';
}

/**
 * Half the size as radius turns the square into a circle: 20 gives a radius of 10.
 */
const circle = (size: number): ViewStyle => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: secondary,
});

const number = (fontSize: number): TextStyle => ({
  color: white,
  fontSize,
  fontWeight: '600',
});

/**
 * Laid over the "nlp" container, it swaps the border from `secondary` to `gray1`.
 */
export const inactivePill = { borderColor: gray1 };

export const VARIANT_CONFIG: Record<FilterButtonVariant, Look> = {
  default: {
    ...StyleSheet.create({
      badge: { ...circle(20), position: 'absolute', top: -6, right: -4, zIndex: 100 },
      badgeText: number(12),
    }),
    badgePosition: 'before',
  },
  chip: {
    ...StyleSheet.create({
      container: {
        width: 29,
        height: 29,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 1,
        borderRadius: 15,
        borderColor: gray1,
        backgroundColor: white,
      },
      badge: { ...circle(16), position: 'absolute', top: -5, right: -5, zIndex: 100 },
      badgeText: number(10),
    }),
    badgePosition: 'before',
  },
  nlp: {
    ...StyleSheet.create({
      container: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: 4,
        height: 29,
        paddingHorizontal: 8,
        borderWidth: 1,
        borderRadius: 15,
        borderColor: secondary,
        backgroundColor: white,
      },
      badge: circle(17),
      badgeText: number(10),
    }),
    badgePosition: 'after',
  },
};
