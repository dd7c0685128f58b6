/*
 * Fixes the wording of prices in their several forms: whole dollars, amounts with cents, shortened
 * differences, backend price records and monthly payments. The payment cases go through the loan
 * calculator, so their figures depend on its formula as well as on the choice of term.
 */
import { crashReports } from '@/platform/crashReports';

import {
  formatBoatMonthlyPrice,
  formatPrice,
  formatPriceDifference,
  formatRecentBoats,
  getPrice,
  priceFormatter,
} from './prices';

// Text without a digit gives an empty result, while the number 0 is a real amount and reads '$0'.
// Cents are rounded: 999.5 becomes 1000.
test.each([
  [undefined, ''],
  ['', ''],
  ['Request a Price', ''],
  [0, '$0'],
  [999.5, '$1,000'],
  [1250000.4, '$1,250,000'],
  ['$12,500', '$12,500'],
])('price %j reads %j', (amount, text) => {
  expect(formatPrice(amount, 'USD')).toBe(text);
});

// A special amount counts only if the record has a type. The first amount record found is final:
// with EUR alone in it the result is empty, even though baseAmount holds USD.
test.each([
  ['Request a Price', undefined],
  ['Request a Price', { hidden: true, type: { amount: { USD: 5 } } }],
  ['Request a Price', { specialAmount: { USD: 5000 } }],
  ['Request a Price', { type: {} }],
  ['', { type: { amount: { EUR: 5 }, baseAmount: { USD: 5 } } }],
  ['$4,000', { type: { baseAmount: { USD: 4000 } }, specialAmount: { USD: 5000 } }],
  ['$5,000', { type: {}, specialAmount: { USD: 5000 } }],
])('%j is the price of %j', (text, price) => {
  expect(getPrice(price)).toBe(text);
});

test('amounts with cents', () => {
  expect([1234.5, 0, -1000.125].map(priceFormatter)).toEqual(['$1,234.50', '$0.00', '-$1,000.13']);
});

// Above 1000 the value is rounded to tenths: 1050 gives 10.5, then 11, hence '1.1k'.
test.each([
  [999, '999'],
  [1000, '1k'],
  [1050, '1.1k'],
  [1500, '1.5k'],
  [12345, '12.3k'],
])('a difference of %d reads %s', (difference, text) => {
  expect(formatPriceDifference(difference)).toBe(text);
});

describe('monthly payment', () => {
  const costing = (dollars: number) => ({
    priceAsNumber: { value: dollars * 1000, multiplier: 1000, currency: 'USD', symbol: '$' },
  });

  // 50,000 is the first amount with the long term. At a rate of 0 the payment is plain division:
  // 50000 / 240 is 208.33, and 49999 / 180 is 277.78.
  test.each([
    [100000, '7.99', '$836', 240],
    [50000, 0, '$208', 240],
    [49999, 0, '$278', 180],
    [40000, 6.5, '$348', 180],
  ])('$%d at %s %% costs %s over %d months', async (dollars, rate, monthlyPayment, term) => {
    expect(await formatBoatMonthlyPrice(costing(dollars), rate)).toMatchObject({
      monthlyPayment,
      monthlyPaymentConditions: { termInMonths: term, rateInPercentage: Number(rate) },
    });
  });

  test('is left out without a price or a rate, and nothing is reported', async () => {
    const report = jest.spyOn(crashReports, 'recordError');
    const listing = costing(100000);
    // toBe asks for the very same object, since nothing is copied when there is nothing to add.
    expect(await formatBoatMonthlyPrice(listing, '')).toBe(listing);
    expect(await formatBoatMonthlyPrice({}, 7)).toEqual({});
    expect(report).not.toHaveBeenCalled();
  });
});

// The first entry of an id wins, so '$2' is dropped. Text prices pass unchanged, and a missing
// price takes the placeholder.
test('recent boats show once each, with a price text', () => {
  const boats = formatRecentBoats([
    { id: 7, price: '$1' },
    { id: 7, price: '$2' },
    { id: 8, price: { type: { amount: { USD: 3000 } } } },
    { id: 9 },
    { id: 10, price: 98500 },
  ]);
  expect(boats).toEqual([
    { id: 7, price: '$1' },
    { id: 8, price: '$3,000' },
    { id: 9, price: 'calculating...' },
    { id: 10, price: '$98,500' },
  ]);
});
