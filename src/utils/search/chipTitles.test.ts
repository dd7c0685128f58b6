/*
 * Pins the exact wording of chip titles, above all at open, zero and cut-off values. The table
 * calls the title functions while it is being built, so the test body merely compares two finished
 * strings.
 */
import {
  formatPriceValue,
  generateBeamTitle,
  generateCabinsTitle,
  generateEngineHoursTitle,
  generateEngineTitle,
  generateLengthTitle,
  generateMakeModelTitle,
  generatePriceTitle,
} from './chipTitles';

/**
 * Longer than the 20 characters that a lone make may take, so one row expects a cut title while
 * the row with a model expects the full name.
 */
const LONG_MAKE = 'a-make-with-a-very-long-name';

it.each([
  [generatePriceTitle('-500000'), 'Under $500K'],
  [generatePriceTitle('10000-50000', '2026-11-25'), '$10K to $50K'],
  [generatePriceTitle('0-0'), 'Price'],
  [formatPriceValue('15500'), '$15,5K'],
  [formatPriceValue('1004000'), '$1,004K'],
  [formatPriceValue('999'), '$999'],
  [generateLengthTitle('20-', 'm'), 'Length: Over 20m'],
  [generateBeamTitle('10', '', ''), 'Beam: Over 10ft'],
  [generateEngineHoursTitle('1000-'), 'Engine Hours: > 1000h'],
  [generateEngineHoursTitle('0-5000'), 'Engine Hours: < 5000h'],
  [generateCabinsTitle('1'), '1 Cabin'],
  [generateCabinsTitle('2-3'), '2 Cabins'],
  [generateEngineTitle('outboard, inboard', '2'), 'Engine (2)'],
  [generateEngineTitle('outboard', 'other'), 'Outboard'],
  [generateEngineTitle('', 'other'), '4+ Engines'],
  [generateMakeModelTitle(`["${LONG_MAKE}"]`), 'A Make With A Very L'],
  [generateMakeModelTitle(`["${LONG_MAKE}",["x"]]`), 'A Make With A Very Long Name - X'],
  [generateMakeModelTitle('["yamaha",["x"]]|["scout"]'), 'Make (2) - Model (1)'],
])('%s', (title, expected) => {
  expect(title).toBe(expected);
});
