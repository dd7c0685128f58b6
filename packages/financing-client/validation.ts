/*
 * Judges loan parameters one by one and gathers the verdicts. A validator does not throw for a bad
 * value but returns an outcome, a result with its errors. validate runs the validators for the
 * parameters that are set and has a ValidationBuilder fold their outcomes into one. Limits and
 * lookup sets are worked out once, when the module loads.
 */
import { ALL_STATES, FICO_SCORE_CLASSES_AS_NUMBER } from './constants';
import {
  LoanTypes,
  ValidationStatus,
  type LoanQueryParams,
  type ValidationStatusValue,
} from './types';

export const ValidationResult = {
  Success: ValidationStatus.SUCCESS,
  Error: ValidationStatus.ERROR,
} as const;

export interface ValidationError {
  parameter: string;
  message: string;
}

/**
 * Read result to tell failure from success: a failed outcome can have an empty error list, as when
 * the builder starts from an error.
 */
export interface ValidationOutcome {
  result: ValidationStatusValue;
  errors: ValidationError[];
}

const HIGHEST_BOAT_YEAR = new Date().getFullYear() + 1;
/**
 * Both ends are accepted: a module loaded in 2026 takes 2007 to 2027.
 */
const LOWEST_BOAT_YEAR = HIGHEST_BOAT_YEAR - 20;
const LOWEST_LOAN_AMOUNT = 20000;
const HIGHEST_LOAN_AMOUNT = 2000000;

const STATE_CODES = new Set<string>(Object.values(ALL_STATES));
const LOAN_TYPES = new Set<string>(Object.values(LoanTypes));
/**
 * The same "low-high" text that the client sends for a score, so a formatted score passes this
 * check again.
 */
const FICO_CLASS_TEXTS = new Set(FICO_SCORE_CLASSES_AS_NUMBER.map((range) => range.join('-')));
const EMAIL = /^[A-Za-z0-9._-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,6}$/;
const PHONE = /^[0-9]{10}$/;

export const createValidationError = (parameter: string, message: string): ValidationOutcome => ({
  result: ValidationResult.Error,
  errors: [{ parameter, message }],
});

export const createValidationSuccess = (): ValidationOutcome => ({
  result: ValidationResult.Success,
  errors: [],
});

/** Folds many checks into one outcome. */
export class ValidationBuilder {
  private _validations: readonly ValidationOutcome[];

  constructor(validations: readonly ValidationOutcome[] = []) {
    this._validations = validations;
  }

  static fromValidations(validations: readonly ValidationOutcome[]) {
    return new ValidationBuilder(validations);
  }

  /**
   * The given result becomes the first outcome. Starting from an error settles the result, since
   * later calls only add outcomes.
   */
  static New(
    result: ValidationStatusValue = ValidationResult.Success,
    errors: ValidationError[] = [],
  ) {
    return new ValidationBuilder([{ result, errors }]);
  }

  /** Keeps failures only: a success changes nothing. */
  add(outcome: ValidationOutcome) {
    return outcome.result === ValidationResult.Error ? this.append(outcome) : this;
  }

  addSuccess() {
    return this.append(createValidationSuccess());
  }

  addError(parameter: string, message: string) {
    return this.append(createValidationError(parameter, message));
  }

  build(): ValidationOutcome {
    // One failure is enough; without any outcomes the result is a success.
    const failed = this._validations.some(({ result }) => result !== ValidationResult.Success);
    return {
      result: failed ? ValidationResult.Error : ValidationResult.Success,
      errors: this._validations.flatMap(({ errors }) => errors),
    };
  }

  private append(outcome: ValidationOutcome) {
    // Copies instead of pushing, because the constructor keeps the very array it was given and a
    // push would change the caller's list.
    this._validations = [...this._validations, outcome];
    return this;
  }
}

const check = (passes: boolean, parameter: string, message: string) =>
  passes ? createValidationSuccess() : createValidationError(parameter, message);

/**
 * Both ends belong to the range. Numeric text is converted, and text that is no number fails both
 * comparisons, so it counts as out of range.
 */
const isBetween = (value: number | string, lowest: number, highest: number) =>
  Number(value) >= lowest && Number(value) <= highest;

/** The class a credit score lies in, lowest and highest score. */
export const findFICOClass = (score: number) =>
  FICO_SCORE_CLASSES_AS_NUMBER.find(([low, high]) => score >= low && score <= high);

/**
 * A number has to lie in a class, while text has to equal one: 720 and "700-739" pass, "720" does
 * not. Values of other types, undefined included, pass unchecked.
 */
export function validateFICO(score: unknown): ValidationOutcome {
  if (typeof score === 'number') {
    return check(findFICOClass(score) !== undefined, 'ficoScore', 'FICO score out of range');
  }
  if (typeof score === 'string') {
    return check(FICO_CLASS_TEXTS.has(score), 'ficoScore', 'Invalid FICO score class');
  }
  return createValidationSuccess();
}

export const validateYear = (year: number | string) =>
  check(isBetween(year, LOWEST_BOAT_YEAR, HIGHEST_BOAT_YEAR), 'boatYear', 'Year out of range');

export const validateLoanAmount = (amount: number | string) =>
  check(
    isBetween(amount, LOWEST_LOAN_AMOUNT, HIGHEST_LOAN_AMOUNT),
    'loanAmount',
    'Loan amount out of range',
  );

/**
 * A missing or empty type passes; presence is a matter for the caller.
 */
export const validateLoanType = (type?: string) =>
  check(!type || LOAN_TYPES.has(type), 'loanType', 'Invalid loan type');

export function validateTestDate(date?: string): ValidationOutcome {
  if (!date) return createValidationSuccess();
  // Absent parts become NaN. "2027/01/01" has no dash to split at, so month and day are missing
  // and the date is invalid.
  const [year = NaN, month = NaN, day = NaN] = date.split('-').map((part) => parseInt(part, 10));
  // Date counts months from 0 and uses local time. Days past the end of a month roll over, so
  // "2027-01-32" becomes 1 February and passes.
  const midnight = new Date(year, month - 1, day).getTime();
  // The length check catches short years: "27-01-01" would otherwise be read as 1927 and reported
  // as past instead of invalid.
  if (date.length !== 10 || Number.isNaN(midnight)) {
    return createValidationError('testDate', 'Invalid test date');
  }
  // Compared with the present moment, not with the start of today: at 9:00 on 20 May 2026 that day
  // is already refused, and 21 May is the first to pass.
  return check(midnight >= Date.now(), 'testDate', 'Test date in the past');
}

/**
 * Anything but digits is accepted, so "O'Neill" passes.
 */
export const validateLastName = (name: string) =>
  check(name.length >= 2 && !/[0-9]/.test(name), 'lastName', 'Invalid name');

/**
 * The code must match exactly, including case: "FL" passes, "fl" does not.
 */
export const validateState = (state: string) =>
  check(STATE_CODES.has(state), 'state', 'Invalid state');

export const validateEmail = (email: string) =>
  check(EMAIL.test(email), 'email', 'Invalid email format');

/**
 * Ten digits and nothing else, so "305-555-0101" fails on its dashes.
 */
export const validatePhone = (phone: string) =>
  check(PHONE.test(phone), 'phone', 'Invalid phone format');

/** Checks every parameter that is set. */
export function validate(params: LoanQueryParams): ValidationOutcome {
  const { ficoScore, boatYear, loanAmount, loanType, testDate } = params;
  const { lastName, state, email, phone } = params;
  const builder = ValidationBuilder.New();
  // Zero and empty text count as not set here and below. The order of these lines is the order in
  // which errors are listed.
  if (ficoScore) builder.add(validateFICO(ficoScore));
  if (boatYear) builder.add(validateYear(boatYear));
  if (loanAmount) builder.add(validateLoanAmount(loanAmount));
  if (loanType) builder.add(validateLoanType(loanType));
  if (testDate) builder.add(validateTestDate(testDate));
  if (lastName) builder.add(validateLastName(lastName));
  if (state) builder.add(validateState(state));
  if (email) builder.add(validateEmail(email));
  if (phone) builder.add(validatePhone(phone));
  return builder.build();
}
