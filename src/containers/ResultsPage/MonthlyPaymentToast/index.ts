export { MonthlyPaymentToast } from './MonthlyPaymentToast';
export { useMonthlyPaymentToast } from './useMonthlyPaymentToast';
