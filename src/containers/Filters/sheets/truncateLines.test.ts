/*
 * Checks where a text that has been split into lines is cut.
 */
import { truncateLines } from './truncateLines';

const LINES = ['Filters: 200mi from 33101, ', 'Used, 20ft to 40ft long, Bay ', 'boats, Gasoline'];

test('what fits stays whole', () => {
  expect(truncateLines(LINES.slice(0, 2), 2, 'Filters: ')).toBeUndefined();
});

// The second line has 29 characters and 16 are reserved, which leaves the 13 of "Used, 20ft to".
// Its last blank is at 10, past the middle, so the cut falls there.
test('a longer text ends between two words, with room for the link and without its prefix', () => {
  expect(truncateLines(LINES, 2, 'Filters: ')).toBe('200mi from 33101, Used, 20ft');
});

// 30 - 16 leaves 14 characters, and without a blank all of them stay.
test('a single long word is cut within', () => {
  expect(truncateLines(['a'.repeat(30), 'b'], 1, '')).toBe('a'.repeat(14));
});
