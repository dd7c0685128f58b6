/*
 * Checks the sums in both directions, payment from amount and amount from payment, and how a
 * single figure is normalised. Rows give the yearly rate in percent, the term in months and the
 * amount or payment.
 */
import { CorvexLoanCalculator } from '.';

const { calculateMonthlyPayment, calculateTotalLoanAmount, formatValue } = CorvexLoanCalculator;

const result = (
  monthlyPayment: unknown,
  totalLoanAmount: unknown,
  totalPrincipal: unknown,
  totalInterest: unknown,
) => ({ monthlyPayment, totalLoanAmount, totalPrincipal, totalInterest });

// Numbers are compared exactly, so the expected interest is written as the subtraction the
// calculator performs, floating-point remainder included.
test.each([
  ['a usual loan', 6, 240, 100000, result(716.43, 171943.2, 100000, 171943.2 - 100000)],
  ['no interest', 0, 12, 12000, result(1000, 12000, 12000, 0)],
  ['no term', 6, 0, 12000, result(Infinity, '', 12000, '')],
  ['neither term nor amount', 6, 0, 0, result('', '', 0, '')],
  ['an amount that is no number', 6, 240, 'abc', result('', '', '', '')],
  ['an exact half cent', 0, 8, 1, result(0.13, 1.04, 1, 1.04 - 1)],
])('monthly payment for %s', async (_, rate, term, principal, expected) => {
  expect(await calculateMonthlyPayment(rate, term, principal)).toEqual(expected);
});

test.each([
  [
    'a usual loan',
    6,
    240,
    716.43,
    result(716.43, 171943.2, expect.closeTo(99999.852, 3), 71943.35),
  ],
  ['no interest', 0, 12, 1000, result(1000, 12000, 12000, 0)],
  ['no term', 6, 0, 1000, result(1000, 0, 0, 0)],
])('amount repaid by a payment for %s', async (_, rate, term, payment, expected) => {
  expect(await calculateTotalLoanAmount(rate, term, payment)).toEqual(expected);
});

// toBe tells -0 from 0, so the row with -0 shows that the sign is dropped.
test.each([
  ['', 0],
  ['abc', ''],
  ['0.00', 0],
  [-0, 0],
  ['716.43', 716.43],
])('figure %j reads as %j', (value, expected) => {
  expect(formatValue(value)).toBe(expected);
});
