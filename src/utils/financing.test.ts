/*
 * Pins which boats show no loan payment and how typed numbers are read.
 */
import {
  calculateTermInYears,
  calculateYearToMonth,
  convertToFloat,
  hideRule,
  sanitizeStringToNumber,
} from './financing';

/**
 * Years are counted from today, so the age limits hold in any year the tests run.
 */
const thisYear = new Date().getFullYear();

// The limits themselves are allowed: 19 years, $20,000 and $2,000,000 still show payments.
// "Request a Price" reads as 0, and "$1.250.000" as NaN because of its two points; both hide them.
test.each([
  [thisYear - 19, '$125,000', false],
  [thisYear - 20, '$125,000', true],
  [thisYear + 1, '$125,000', false],
  [String(thisYear + 2), '$125,000', true],
  [thisYear, '$19,999', true],
  [thisYear, '$20,000', false],
  [thisYear, '$2,000,000', false],
  [thisYear, '$2,000,001', true],
  [thisYear, 'Request a Price', true],
  [thisYear, '$1.250.000', true],
  [0, '$125,000', true],
  [undefined, undefined, true],
])('a boat of %s for %s: payments hidden %s', (year, price, hidden) => {
  expect(hideRule(year, price)).toBe(hidden);
});

// Only the first comma becomes a point, so "1,234,5" turns into "1.234,5" and reading stops at the
// second comma.
test.each([
  [sanitizeStringToNumber, '$1,250.50', 1250.5],
  [sanitizeStringToNumber, 'call', 0],
  [convertToFloat, '7,25', 7.25],
  [convertToFloat, '7.', 7],
  [convertToFloat, '', 0],
  [convertToFloat, '1,234,5', 1.234],
  [calculateYearToMonth, '2.5', 30],
])('%p reads %j as %d', (read, text, number) => {
  expect(read(text)).toBe(number);
});

test('terms', () => {
  expect([240, 30, 11].map(calculateTermInYears)).toEqual([20, 2, 0]);
});
