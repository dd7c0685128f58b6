/*
 * Covers the parameter checks with refused and accepted values, many at the edge of a range, then
 * the order of errors, test dates and the builder. Rows set just the parameters they are about,
 * since validate skips the others.
 */
import type { LoanQueryParams } from './types';
import {
  validate,
  validateTestDate,
  ValidationBuilder,
  ValidationResult,
  type ValidationError,
} from './validation';

/**
 * The accepted boat years move with the calendar, so the rows are computed from the current year.
 */
const thisYear = new Date().getFullYear();

// Years from 19 back to 1 ahead are accepted, so 20 back and 2 ahead are the first ones outside.
// The text "720" is refused although the number 720 passes, because text has to be a whole class.
test.each<[LoanQueryParams, string]>([
  [{ ficoScore: 599 }, 'FICO score out of range'],
  [{ ficoScore: 851 }, 'FICO score out of range'],
  [{ ficoScore: '720' }, 'Invalid FICO score class'],
  [{ boatYear: thisYear - 20 }, 'Year out of range'],
  [{ boatYear: thisYear + 2 }, 'Year out of range'],
  [{ loanAmount: 19999.99 }, 'Loan amount out of range'],
  [{ loanAmount: 2000000.01 }, 'Loan amount out of range'],
  [{ lastName: 'X' }, 'Invalid name'],
  [{ lastName: 'Smith2' }, 'Invalid name'],
  [{ state: 'fl' }, 'Invalid state'],
  [{ state: 'FLORIDA' }, 'Invalid state'],
  [{ email: 'a@b.c' }, 'Invalid email format'],
  [{ email: 'a@b.abcdefg' }, 'Invalid email format'],
  [{ phone: '305-555-0101' }, 'Invalid phone format'],
])('%j is refused: %s', (params, message) => {
  // Each row sets one parameter; comparing the whole outcome also shows that no other check
  // failed.
  const parameter = Object.keys(params)[0];
  expect(validate(params)).toEqual({ result: 'error', errors: [{ parameter, message }] });
});

// Zero and empty text pass because they count as not set: an amount of 0 is not held against the
// minimum of 20000.
test.each<LoanQueryParams>([
  {},
  { ficoScore: 600, boatYear: thisYear - 19, loanAmount: 20000, loanType: 'new' },
  { ficoScore: 850, boatYear: thisYear + 1, loanAmount: 2000000 },
  { ficoScore: '700-739', boatYear: 0, loanAmount: 0, phone: '' },
  { lastName: "O'Neill", state: 'WV', email: 'a.b@mail.co.uk', phone: '3055550101' },
])('%j passes', (params) => {
  expect(validate(params)).toEqual({ result: 'success', errors: [] });
});

// The input names phone first, yet the errors follow the order of the checks in validate.
test('all failures are listed in a fixed order', () => {
  const { errors } = validate({ phone: '1', loanAmount: 10000, boatYear: thisYear + 5 });
  expect(errors.map(({ parameter }) => parameter)).toEqual(['boatYear', 'loanAmount', 'phone']);
});

describe('test dates', () => {
  // Months count from 0, so the clock stands at 9:00 on 20 May 2026, local time.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 20, 9) }));
  afterEach(() => jest.useRealTimers());

  test.each<[string, string | undefined]>([
    ['', undefined],
    ['2026-05-21', undefined],
    ['2027-01-32', undefined],
    ['2026-05-20', 'Test date in the past'],
    ['27-01-01', 'Invalid test date'],
    ['2027/01/01', 'Invalid test date'],
    ['2027-ab-01', 'Invalid test date'],
  ])('%j: %s', (date, message) => {
    expect(validateTestDate(date).errors[0]?.message).toBe(message);
  });
});

// A failed start without errors stays failed after a success, so the result does not depend on the
// error list.
test('the builder fails as soon as one outcome failed', () => {
  const error: ValidationError = { parameter: 'a', message: 'b' };
  const { Success, Error } = ValidationResult;
  expect(ValidationBuilder.New(Error).addSuccess().build()).toEqual({ result: Error, errors: [] });
  expect(ValidationBuilder.New().addError('a', 'b').addSuccess().build()).toEqual({
    result: Error,
    errors: [error],
  });
  expect(ValidationBuilder.New().addSuccess().build().result).toBe(Success);
});
