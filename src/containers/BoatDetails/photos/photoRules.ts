/**
 * Holds the arithmetic behind the photo gestures, free of state so that it can be tested alone.
 * The functions are marked as worklets, because the gesture callbacks call them on the UI thread.
 */
export const DEFAULT_SCALE = 1;
const MIN_SCALE = 0.5;
export const ZOOMED_SCALE = 3;
/**
 * Springs work with fractions, so rest is tested within a tolerance instead of by equality.
 */
const FLOAT_EPSILON = 0.001;
const SNAP_BACK_THRESHOLD_OFFSET = 0.5;
const SWIPE_UP_THRESHOLD = -150;

const hold = (value: number, lowest: number, highest: number) => {
  'worklet';
  return Math.min(Math.max(value, lowest), highest);
};

export const isAtRest = (scale: number) => {
  'worklet';
  return Math.abs(scale - DEFAULT_SCALE) < FLOAT_EPSILON;
};

export const getPinchedScale = (scale: number, factor: number) => {
  'worklet';
  return hold(scale * factor, MIN_SCALE, ZOOMED_SCALE);
};

export const snapsBack = (scale: number) => {
  'worklet';
  return scale <= DEFAULT_SCALE + SNAP_BACK_THRESHOLD_OFFSET;
};

/** A photo can be moved until its edge reaches that of the window. */
export const holdShift = (shift: number, scale: number, width: number) => {
  'worklet';
  // At scale 2 and width 400 the photo overhangs by 400, 200 on each side. Below scale 1 the bound
  // is 0, which keeps the photo centred.
  const bound = Math.max(width * scale - width, 0) / 2;
  return hold(shift, -bound, bound);
};

export const closesGallery = (translationY: number) => {
  'worklet';
  return translationY < SWIPE_UP_THRESHOLD;
};
