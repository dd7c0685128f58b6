/*
 * Pins the wording of three texts about boats: where a listing lies, how many results there are,
 * and the comment filled into the contact form.
 */
import {
  formatContactFormPreFilledComment,
  formatResultsCount,
  getLocation,
  NumberFormatStyle,
} from './texts';

test.each([
  [{ city: 'Miami', state: 'FL', country: 'US' }, 'Miami, FL'],
  [{ state: 'FL', country: 'US' }, 'FL, US'],
  [{ city: 'Miami', country: 'US' }, 'Miami, US'],
  [{ city: 'Miami' }, ''],
  [undefined, ''],
])('%j lies in %j', (address, text) => {
  expect(getLocation(address)).toBe(text);
});

// The unit is chosen before rounding: 999,999 is not above the limit for millions, so it is
// divided by 1000 and reads 1000K. 1500 / 1000 is 1.5 and rounds up to 2K, while 1,499,999 rounds
// down to 1M.
test.each([
  [1234, undefined, '1234'],
  [999, NumberFormatStyle.Round, '999'],
  [1500, NumberFormatStyle.Round, '2K'],
  [999_999, NumberFormatStyle.Round, '1000K'],
  [1_499_999, NumberFormatStyle.Round, '1M'],
])('a count of %d in style %s reads %s', (count, style, text) => {
  expect(formatResultsCount(count, style)).toBe(text);
});

test('names of boats leave out what is missing', () => {
  expect(formatContactFormPreFilledComment({})).toBe('');
  expect(
    formatContactFormPreFilledComment({ year: 2019, make: 'Boston Whaler', model: '170 Montauk' }),
  ).toBe(
    "I'm interested in getting more information about your 2019 Boston Whaler 170 Montauk. Please contact me.",
  );
});
