/*
 * Checks which year is stored after a pick, how far the year lists reach and how a range is
 * worded. The validator cases expect a pick beyond the opposite bound to be pulled back to that
 * bound.
 */
import {
  describeYears,
  getMaxYears,
  getMinYears,
  maxValueValidator,
  minValueValidator,
} from './years';

/**
 * The lists end one year after the current one, so the expected end is computed and not written
 * out.
 */
const next = String(new Date().getFullYear() + 1);

test.each([
  ['a minimum within the maximum', minValueValidator('2005', '2010'), '2005'],
  ['a minimum beyond the maximum', minValueValidator('2012', '2010'), '2010'],
  ['a minimum without a maximum', minValueValidator('2012', ''), '2012'],
  ['no minimum', minValueValidator('No Min', '2010'), ''],
  ['a maximum after the minimum', maxValueValidator('2012', '2010'), '2012'],
  ['a maximum before the minimum', maxValueValidator('2005', '2010'), '2010'],
  ['no maximum', maxValueValidator('No Max', '2010'), ''],
])('stores %s', (_what, stored, expected) => expect(stored).toBe(expected));

test('the lists go as far as a stored year does', () => {
  // Index 0 holds the "no limit" row, so the outermost year is at index 1.
  expect(getMinYears('').slice(0, 2)).toEqual(['No Min', '1970']);
  expect(getMinYears('').at(-1)).toBe(next);
  expect(getMinYears('1965')[1]).toBe('1965');
  expect(getMaxYears('').slice(0, 2)).toEqual(['No Max', next]);
  expect(getMaxYears('').at(-1)).toBe('1970');
  expect(getMaxYears('2095')[1]).toBe('2095');
});

// A stored "0" counts as no bound, just like an empty string.
test.each([
  ['', '', 'Any'],
  ['0', '0', 'Any'],
  ['2005', '', 'After 2005'],
  ['', '2010', 'Before 2010'],
  ['2005', '2010', '2005 to 2010'],
])('describes %p and %p', (min, max, text) => expect(describeYears(min, max)).toBe(text));
