export { BoatMonthlyPayment } from './BoatMonthlyPayment';
export { BoatMonthlyPaymentNew } from './BoatMonthlyPaymentNew';
