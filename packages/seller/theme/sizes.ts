/*
 * Builds the theme's tables of sizes, whose keys name the design's value and whose values are what
 * is drawn. Only the ms and mvs spacings grow with the window; the other tables stay as designed.
 */
import { Dimensions } from 'react-native';

const WIDEST_PHONE = 480;

const { width, height } = Dimensions.get('window');
/**
 * The shorter side counts, so turning the device makes no difference. A side of 390 gives 1, 540
 * gives 1.125, and 768 would give 1.6 but stops at 1.25, where ms16 becomes 20.
 */
const growth = Math.min(1.25, Math.max(1, Math.min(width, height) / WIDEST_PHONE));

/** A length that is the design's on every phone and grows on a tablet. */
export const mvs = (design: number): number => Math.round(design * growth);

/** `{ s8: 8 }`: each key tells its size in the design. */
const sizes = <Prefix extends string, Design extends number>(
  prefix: Prefix,
  designs: readonly Design[],
  scale: (design: number) => number = (design) => design,
) =>
  Object.fromEntries(designs.map((design) => [prefix + design, scale(design)])) as Record<
    `${Prefix}${Design}`,
    number
  >;

const LENGTHS = [2, 4, 8, 12, 16, 20, 24] as const;

export const spacingSizes = {
  ...sizes('s', LENGTHS),
  ...sizes('vs', [4, 8]),
  ...sizes('ms', LENGTHS, mvs),
  ...sizes('mvs', LENGTHS, mvs),
};

export const fontSizes = sizes('s', [10, 12, 14, 16, 18, 20]);
export const lineHeightSizes = sizes('s', [16, 20, 24]);
export const letterSpacingSizes = sizes('s', [0.2, 0.3, 0.43, 0.7]);

export const borderWidthSizes = sizes('s', [1, 2]);
export const borderRadiusSizes = sizes('s', [4, 8, 16, 96]);

export const elevationSizes = sizes('s', [2, 4, 14]);
export const shadowOffsetSizes = sizes('s', [2, 4, 7]);
export const shadowOpacitySizes = sizes('s', [0.08, 0.12, 0.25]);
export const shadowRadiusSizes = sizes('s', [4, 11]);
