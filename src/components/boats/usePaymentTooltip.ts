/*
 * Turns a boat's monthly payment into the texts and the open state of an explanatory tooltip.
 * Pressing opens it only when the caller gives no handler; otherwise `isOpen` stays false, since
 * nothing else sets it to true.
 */
import { useState } from 'react';

import { formatBoatProductName } from '@/utils/boats/texts';
import type { ListingSummary, MonthlyPayment } from '@/utils/boats/types';

export interface BoatMonthlyPaymentProps {
  normalizedBoat: MonthlyPayment & Partial<Pick<ListingSummary, 'year' | 'make' | 'model'>>;
  /** Runs in place of the tooltip. */
  onPressMonthlyPrice?: () => void;
}

export const usePaymentTooltip = ({
  normalizedBoat,
  onPressMonthlyPrice,
}: BoatMonthlyPaymentProps) => {
  // The conditions may be missing, and then the explanation drops term and rate. With 240 and 7.5
  // it ends "on a 240-month loan at 7.5% APR."
  const { monthlyPayment, monthlyPaymentConditions: conditions } = normalizedBoat;
  const [isOpen, setIsOpen] = useState(false);
  return {
    isOpen,
    handleClose: () => setIsOpen(false),
    handlePress: onPressMonthlyPrice ?? (() => setIsOpen(true)),
    /** Accessibility label of the info icon next to the payment. */
    markLabel: `About the monthly payment of ${formatBoatProductName(normalizedBoat)}`,
    line: `Own this boat for ${monthlyPayment}/mo`,
    explanation: conditions
      ? `Estimated monthly payment based\non a ${conditions.termInMonths}-month loan at ${conditions.rateInPercentage}% APR.`
      : 'Estimated monthly payment',
  };
};
