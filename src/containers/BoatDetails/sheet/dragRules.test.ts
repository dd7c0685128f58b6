/*
 * Checks which place `getPlaceAfterDrag` picks when the finger lets go. Each row of the table
 * overrides some fields of a base drag at rest, and several rows sit right at a threshold.
 */
import { BottomSheetState, getPlaceAfterDrag } from './dragRules';

const { OPEN, EXPANDED } = BottomSheetState;
/**
 * Rows that no drag rule decides are measured against half of this, 300: 580 without speed stays
 * OPEN, while 200 - 100 * 0.15 = 185 is EXPANDED.
 */
const lowest = 600;
const drag = {
  translationY: 0,
  velocityY: 0,
  isFromHandle: false,
  contentOffset: 0,
  position: 0,
  lowest,
};

test.each([
  ['up by more than 20', EXPANDED, { translationY: -21, position: 579 }],
  ['up by 20 only', OPEN, { translationY: -20, position: 580 }],
  ['up, but let go downwards', OPEN, { translationY: -200, velocityY: 100, position: 400 }],
  ['down by more than 20', OPEN, { translationY: 21, position: 21 }],
  ['down by 20 only', EXPANDED, { translationY: 20, position: 20 }],
  ['down, but let go upwards', EXPANDED, { translationY: 200, velocityY: -100, position: 200 }],
  ['down in scrolled content', EXPANDED, { translationY: 90, velocityY: 900, contentOffset: 6 }],
  ['down in content at its top', OPEN, { translationY: 90, contentOffset: 5, position: 85 }],
  ['the handle down', OPEN, { translationY: 90, contentOffset: 300, isFromHandle: true }],
])('%s: place %d', (_name, place, values) => {
  expect(getPlaceAfterDrag({ ...drag, ...values })).toBe(place);
});
