export { CorvexLoanCalculator } from './calculator';
export type { LoanCalculationResult } from './calculator';
export { CorvexLoanAPI } from './client';
export { ALL_STATES, FICO_SCORE_CLASSES_AS_NUMBER, PURCHASE_TIME_FRAME } from './constants';
export {
  LoanPurpose as LOAN_PURPOSE_TYPES,
  LoanTypes as LOAN_TYPES,
  ValidationStatus as VALIDATION_STATUS_TYPES,
} from './types';
