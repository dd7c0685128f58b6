/*
 * Turns a monthly payment into the loan it can repay. The payment belongs to the parent, while
 * term and rate are this tab's own state from useLoanTerms. A change to one of the three makes
 * useLoanFigure calculate again, and its result goes to ApplyNowButton.
 */
import { memo } from 'react';
import { View } from 'react-native';

import type { MonthlyPaymentConditions } from '@/utils/boats/types';
import { calculateTotalLoanAmount, dollarsToFloat } from '@/utils/financing';

import { ApplyNowButton } from './ApplyNowButton';
import { LoanTermFields, NumberField } from './LoanTermFields';
import { useLoanFigure, useLoanTerms } from './useLoan';

interface Props {
  conditions: MonthlyPaymentConditions;
  visible: boolean;
  isFromDealer: boolean;
  /** In whole dollars: the other tab's result, until the user enters a different payment. */
  monthlyPayment: number;
  /**
   * Takes whole dollars: typed text is parsed and rounded first, so 1500.50 arrives as 1501.
   */
  setMonthlyPayment: (payment: number) => void;
  openModal: () => void;
}

/** From a monthly payment to the loan that it repays. */
export const TotalLoanAmountCalculator = memo(function TotalLoanAmountCalculator({
  conditions,
  visible,
  isFromDealer,
  monthlyPayment,
  setMonthlyPayment,
  openModal,
}: Props) {
  // Both hooks run before the check for visibility, as React needs the same hooks on each draw;
  // term, rate and total thus survive while the tab is hidden.
  const terms = useLoanTerms(conditions);
  const total = useLoanFigure(calculateTotalLoanAmount, 'totalPrincipal', terms, monthlyPayment);

  if (!visible) return null;
  return (
    <View>
      <NumberField
        label="Desired monthly payment"
        testID="desired_monthly_payment_input"
        placeholder="$2,000.00"
        value={String(monthlyPayment)}
        onChangeText={(text) => setMonthlyPayment(Math.round(dollarsToFloat(text)))}
      />
      <LoanTermFields terms={terms} />
      <ApplyNowButton
        headerTitle="Total Loan Amount"
        amount={total}
        isFromDealer={isFromDealer}
        openModal={openModal}
      />
    </View>
  );
});
