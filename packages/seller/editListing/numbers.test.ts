/*
 * Pins down how prices are written out and how typed text is read, including the points and commas
 * that mean different things in different notations.
 */
import { formatPrice, handleNumericChange, handlePriceChange } from './numbers';

test.each([
  [undefined, ''],
  [0, '0'],
  [1_234_567, '1,234,567'],
  [-1234, '-1,234'],
  [1234.5678, '1,234.5678'],
])('the price %p reads %p', (price, text) => {
  expect(formatPrice(price)).toBe(text);
});

// The last column lists the arguments of the first `onChange` call; undefined means there was
// none, as for a lone point. "1.250" is 1.25 as a plain number, while "125.000" as a price is
// 125,000.
test.each([
  [handleNumericChange, '24.5', [24.5]],
  [handleNumericChange, '1,200', [1200]],
  [handleNumericChange, '1 234,567.5', [1_234_567.5]],
  [handleNumericChange, '24,5', [24.5]],
  [handleNumericChange, '12abc', [12]],
  [handleNumericChange, '', [null]],
  [handleNumericChange, '.', undefined],
  [handleNumericChange, '1.250', [1.25]],
  [handlePriceChange, '1,250', [1250]],
  [handlePriceChange, '125.000', [125_000]],
  [handlePriceChange, '1.250.000', [1_250_000]],
  [handlePriceChange, '125.000,50', [125_000.5]],
  [handlePriceChange, '125,000.50', [125_000.5]],
  [handlePriceChange, '12.5000', [12.5]],
  [handlePriceChange, '$119,500', [119_500]],
])('%p of %p', (handle, text, expected) => {
  const onChange = jest.fn();
  handle(text, onChange);
  expect(onChange.mock.calls[0]).toEqual(expected);
});
