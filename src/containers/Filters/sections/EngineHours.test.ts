/*
 * Checks where the engine hours thumb stands for each stored form of the limit, and how that limit
 * is worded.
 */
import { formatEngineHours, getEngineHours } from './EngineHours';

test.each([
  ['', '10100'],
  ['700', '700'],
  ['0-800', '800'],
  ['500-', '500'],
])('a stored %p puts the thumb at %s', (stored, hours) =>
  expect(getEngineHours(stored)).toBe(hours),
);

test('the limit reads as it was meant', () => {
  expect(formatEngineHours(700, 'h', false)).toBe('700 h or less');
  expect(formatEngineHours(500, 'h', true)).toBe('500 h or more');
});
