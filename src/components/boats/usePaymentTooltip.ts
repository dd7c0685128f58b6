import { useState } from 'react';

import type { MonthlyPayment } from '@/utils/boats/types';

/** Accessibility label of the info icon next to the payment. */
export const PAYMENT_MARK_LABEL = 'About the monthly payment';

export interface BoatMonthlyPaymentProps {
  normalizedBoat: MonthlyPayment;
  /** Runs in place of the tooltip. */
  onPressMonthlyPrice?: () => void;
}

export const usePaymentTooltip = ({
  normalizedBoat: { monthlyPayment, monthlyPaymentConditions: conditions },
  onPressMonthlyPrice,
}: BoatMonthlyPaymentProps) => {
  const [isOpen, setIsOpen] = useState(false);
  return {
    isOpen,
    handleClose: () => setIsOpen(false),
    handlePress: onPressMonthlyPrice ?? (() => setIsOpen(true)),
    line: `Own this boat for ${monthlyPayment}/mo`,
    explanation: conditions
      ? `Estimated monthly payment based\non a ${conditions.termInMonths}-month loan at ${conditions.rateInPercentage}% APR.`
      : 'Estimated monthly payment',
  };
};
