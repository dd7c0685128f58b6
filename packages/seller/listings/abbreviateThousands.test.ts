/*
 * Pins the limits between the forms, where rounding shows: 99,999 rounds up to "100.0k", but
 * 999,999 is cut to "999k".
 */
import { abbreviateThousands } from './abbreviateThousands';

test.each([
  [999, '999'],
  [12.5, '12.5'],
  [1050, '1.1k'],
  [1150, '1.1k'],
  [1250, '1.3k'],
  [99_999, '100.0k'],
  [999_999, '999k'],
  [9_999_999, '10.0mm'],
  [123_456_789, '123mm'],
  [-1500, '-1.5k'],
  [' 1500 ', '1.5k'],
  ['', '0'],
  ['many', ''],
])('%p reads %p', (value, text) => {
  expect(abbreviateThousands(value)).toBe(text);
});
