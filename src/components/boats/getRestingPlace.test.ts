/*
 * Checks where a released row stops for a given place and speed.
 */
import { getRestingPlace } from './getRestingPlace';

// Speed adds at most half a card: 2.1 at 900 becomes 2.6 and rounds to 3, while 2.7 at -900
// becomes 2.2 and rounds to 2.
test.each([
  ['held past the middle', 2.6, 0, 3],
  ['held before the middle', 2.4, 0, 2],
  ['a short fling onwards', 2.1, 900, 3],
  ['a short fling back', 1.9, -900, 1],
  ['a long drag flung back', 2.7, -900, 2],
  ['a fling never skips a card', 2.4, 9000, 3],
  ['back from the first card', -0.6, 0, -1],
])('%s', (_, place, speed, expected) => {
  expect(getRestingPlace(place, speed)).toBe(expected);
});
