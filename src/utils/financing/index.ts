/*
 * Gathers the financing constants and helpers for import from one place, with two calculator
 * functions added.
 */
import { CorvexLoanCalculator } from '@packages/financing-client';

export * from './constants';
export { hideRule } from './hideRule';
export * from './numbers';

export const calculatePayment = CorvexLoanCalculator.calculateMonthlyPayment;
export const calculateTotalLoanAmount = CorvexLoanCalculator.calculateTotalLoanAmount;
