/*
 * Drives the mounted calculator through its fields and tabs as a user would, then checks what
 * fields and labels show. Monthly and total results come from a promise and are awaited, while the
 * loan amount is read at once. Text being typed and text after blur are checked separately,
 * because a field keeps unfinished input until it loses the focus.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { testDoor } from '@/platform/testDoor';

import { PaymentCalculator } from './PaymentCalculator';

/**
 * The year comes from the clock, so the boat is of the current year whenever hideRule looks at it.
 */
const boat = {
  price: '$40,000',
  year: new Date().getFullYear(),
  isFromDealer: false,
  conditions: { rateInPercentage: 7.49, termInMonths: 180 },
};

const field = (id: string) => screen.getByTestId(`${id}_input`);
const shown = (id: string) => field(id).props.value as string;
const enter = (id: string, text: string) => fireEvent.changeText(field(id), text);
const leave = (id: string) => fireEvent(field(id), 'blur');
const expectAmount = (amount: string) =>
  waitFor(() => expect(screen.getByTestId('text_amount_label')).toHaveTextContent(amount));
const expectLoan = (amount: string) =>
  expect(screen.getByTestId('loan_amount')).toHaveTextContent(amount);

/** As a keyboard does it: each key adds to what the field shows. */
const typeInto = async (id: string, text: string) => {
  await enter(id, '');
  // The shown text is read again for every key: were "1500." redrawn as "1500", the next 5 would
  // make "15005".
  for (const key of text) await enter(id, shown(id) + key);
};

test('starts from the listing, and the other tab takes the payment over', async () => {
  await render(<PaymentCalculator {...boat} />);
  await expectAmount('$370.58');
  expectLoan('$40,000.00');
  expect(['loan_term_years', 'loan_term_months', 'interest_rate'].map(shown)).toEqual([
    '15',
    '180',
    '7.49',
  ]);

  await fireEvent.press(screen.getByText('Total Loan Amount'));
  // 370.58 is handed over in whole dollars as 371, and the extra 42 cents a month repay $45.59
  // more than the listing's price.
  expect(shown('desired_monthly_payment')).toBe('371');
  await expectAmount('$40,045.59');
  await enter('desired_monthly_payment', '1500.50');
  await leave('desired_monthly_payment');
  expect(shown('desired_monthly_payment')).toBe('1501');
});

// A comma separates thousands in 1,500 but is the decimal mark in 1500,5. A down payment above the
// price is cut to the price, and a lone point counts as 0.
test.each([
  ['1500.50', '$38,499.50', '1500.5'],
  ['1,500', '$38,500.00', '1500'],
  ['$1,500.50', '$38,499.50', '1500.5'],
  ['1500,5', '$38,499.50', '1500.5'],
  ['50000', '$0.00', '40000'],
  ['.', '$40,000.00', '0'],
])('a down payment typed as %s leaves a loan of %s', async (typed, loan, settled) => {
  const { rerender } = await render(<PaymentCalculator {...boat} />);
  await typeInto('down_payment', typed);
  // The page makes the listing's conditions anew each time it draws.
  await rerender(<PaymentCalculator {...boat} conditions={{ ...boat.conditions }} />);
  expect(shown('down_payment')).toBe(typed);
  expectLoan(loan);
  await leave('down_payment');
  expect(shown('down_payment')).toBe(settled);
});

test('another price keeps the down payment, as far as it covers it', async () => {
  await render(<PaymentCalculator {...boat} />);
  await enter('down_payment', '5000');
  await leave('down_payment');
  // On its way to 60000 the price is 6, then 60, yet the 5000 down must survive: 60000 - 5000 =
  // 55000.
  await typeInto('purchase_price', '60000');
  expectLoan('$55,000.00');

  await enter('purchase_price', '');
  await leave('purchase_price');
  expect(shown('purchase_price')).toBe('40000');
  expectLoan('$35,000.00');

  // Leaving a price of 3000 cuts the down payment of 5000 to 3000, so nothing remains to borrow.
  await enter('purchase_price', '3000');
  await leave('purchase_price');
  expect(shown('down_payment')).toBe('3000');
  expectLoan('$0.00');
});

// The term is counted in months: 2.5 years are 30 months, shown as 2 whole years. Input without a
// number gives the minimum of one month.
test.each([
  ['loan_term_years', '2.5', '2', '30'],
  ['loan_term_years', '2,5', '2', '30'],
  ['loan_term_years', '', '0', '1'],
  ['loan_term_months', ',', '0', '1'],
])('%s %j is a term of %s years, %s months', async (id, text, years, months) => {
  await render(<PaymentCalculator {...boat} />);
  await enter(id, text);
  await leave(id);
  expect([shown('loan_term_years'), shown('loan_term_months')]).toEqual([years, months]);
});

test('the rate refuses what is none, and comes back when it was cleared', async () => {
  await render(<PaymentCalculator {...boat} />);
  // Only 7,2 is taken; three decimals, a sign or a letter leave the field as it was.
  for (const text of ['7,2', '7,255', '-1', 'x']) await enter('interest_rate', text);
  expect(shown('interest_rate')).toBe('7,2');
  // A cleared rate counts as 0 until blur: 40000 / 180 = 222.22 a month.
  await enter('interest_rate', '');
  await expectAmount('$222.22');
  await leave('interest_rate');
  expect(shown('interest_rate')).toBe('7.49');
});

test.each([
  ['$40,000', '180'],
  ['$50,000', '240'],
])('a boat for %s without conditions gets a term of %s months', async (price, months) => {
  const conditions = { rateInPercentage: 0, termInMonths: 0 };
  await render(<PaymentCalculator {...boat} price={price} conditions={conditions} />);
  expect(shown('loan_term_months')).toBe(months);
});

test('a private seller’s buyer can apply for the loan', async () => {
  await render(<PaymentCalculator {...boat} />);
  await fireEvent.press(screen.getByText('Apply Now'));
  await waitFor(() =>
    expect(testDoor.calls('device.inAppBrowser.openAuthSession')[0]?.args[0]).toMatch(
      /\/boat-loans\/apply\/\?purpose=Boat&source=101458&subsource=270&utm_source=quaymart&utm_medium=internalreferral&utm_campaign=QMMAFinancePage&utm_content=prequalapplycta$/,
    ),
  );
  expect(testDoor.calls('firebase.logEvent')[0]?.args).toEqual([
    'internal_link',
    expect.objectContaining({ action_label: 'payment calculator - apply now' }),
  ]);

  await screen.rerender(<PaymentCalculator {...boat} isFromDealer />);
  expect(screen.queryByText('Apply Now')).toBeNull();
  await screen.rerender(<PaymentCalculator {...boat} price="$19,999" />);
  expect(screen.queryByTestId('loan_calculator_container')).toBeNull();
});
