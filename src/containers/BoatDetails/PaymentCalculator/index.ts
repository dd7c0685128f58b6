export { PaymentCalculator } from './PaymentCalculator';
