/*
 * Renders nothing, whatever props it is given.
 */
import type { PaymentCalculatorProps } from '../types';

export const PaymentCalculator = (_props: PaymentCalculatorProps) => null;
