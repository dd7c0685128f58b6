/*
 * Pins down the limits of the photo rules with worked numbers: the range of a pinch, the scale
 * that springs back, the reach of a moved photo and the swipe that closes.
 */
import { closesGallery, getPinchedScale, holdShift, snapsBack } from './photoRules';

test.each([
  [1, 0.2, 0.5, true],
  [1, 1.5, 1.5, true],
  [1, 1.6, 1.6, false],
  [2, 2, 3, false],
])('pinched from %d by %d: %d, springs back: %s', (from, factor, scale, back) => {
  expect(getPinchedScale(from, factor)).toBe(scale);
  expect(snapsBack(scale)).toBe(back);
});

test.each([
  [2, 150, 150],
  [2, -500, -200],
  [3, 500, 400],
  [0.5, 30, 0],
])('at scale %d a window of 400 lets a photo go from %d to %d', (scale, wanted, held) => {
  expect(holdShift(wanted, scale, 400)).toBeCloseTo(held);
});

test('only a swipe of more than 150 points upwards closes', () => {
  expect([-151, -150, 400].map(closesGallery)).toEqual([true, false, false]);
});
