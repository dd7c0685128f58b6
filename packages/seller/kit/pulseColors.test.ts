/*
 * Checks the pulse colours at worked positions. Three colours make five stops there and back, so
 * 0.125 falls halfway between the first two: 247 and 237 give 242, which is f2.
 */
import { getColorFromSequence, interpolateColor } from './pulseColors';

const COLORS = ['#F7F7F7', '#EDEDED', '#E0E0E0'];

// A mixed colour comes out in lower case, while an exact stop keeps the spelling of the list.
test.each([
  [0, '#F7F7F7'],
  [0.125, '#f2f2f2'],
  [0.5, '#E0E0E0'],
  [0.75, '#EDEDED'],
  [1, '#F7F7F7'],
])('at %p of the way the pulse is %s', (position, color) => {
  expect(getColorFromSequence(COLORS, position)).toBe(color);
});

test('a single colour, or one that is no #RRGGBB, stays', () => {
  expect(getColorFromSequence(['#123456'], 0.3)).toBe('#123456');
  expect(interpolateColor('#fff', '#000000', 0.5)).toBe('#fff');
});
