import type { IconProps } from './types';

const GRID = 24;

export const iconSize = ({ size, width, height }: IconProps, ownSize: number) => ({
  width: width ?? size ?? ownSize,
  height: height ?? size ?? ownSize,
});

/** One pen for all icons: a small icon gets a finer line, a big one a bolder, never a heavy one. */
const penWidth = (size: number): number => Math.min(5, 0.75 + size / GRID);

/** The pen's width in the units of a drawing whose view box is `boxWidth` by `boxHeight`. */
export const lineWidth = (
  { width, height }: { width: number; height: number },
  boxWidth = GRID,
  boxHeight = GRID,
): number => penWidth(Math.max(width, height)) / Math.min(width / boxWidth, height / boxHeight);
