/*
 * Works out a monthly payment from price, down payment and loan terms, shows it with its input
 * fields and reports it to the parent. The price less the down payment gives the loan amount, from
 * which useLoanFigure gets the payment; an effect then passes the rounded figure up. State and
 * calculation come before the visibility check, so hiding the tab neither loses input nor stops
 * the updates.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { inputStyles } from '@/components/inputs/inputStyles';
import { Text } from '@/components/texts/Text';
import { DEFAULT_CURRENCY } from '@/constants/units';
import { legacyColors } from '@/theme';
import { formatPrice, priceFormatter } from '@/utils/boats/prices';
import type { MonthlyPaymentConditions } from '@/utils/boats/types';
import { calculatePayment, dollarsToFloat, PURCHASE_PRICE_RANGE } from '@/utils/financing';

import { ApplyNowButton } from './ApplyNowButton';
import { LoanTermFields, NumberField } from './LoanTermFields';
import { useLoanFigure, useLoanTerms } from './useLoan';

/**
 * The order of the array has to match the names: lowest first, then highest.
 */
const [LOWEST_PRICE, HIGHEST_PRICE] = [PURCHASE_PRICE_RANGE.MIN, PURCHASE_PRICE_RANGE.MAX].map(
  (price) => formatPrice(price, DEFAULT_CURRENCY),
);

interface Props {
  /** What the boat costs. */
  price: number;
  conditions: MonthlyPaymentConditions;
  visible: boolean;
  isFromDealer: boolean;
  /**
   * Should keep its identity between renders: a new function defeats memo and runs the effect
   * again.
   */
  setMonthlyPayment: (payment: number) => void;
  openModal: () => void;
}

/** Calculates the monthly payment from the price, also while its tab is hidden. */
export const MonthlyCalculator = memo(function MonthlyCalculator({
  price,
  conditions,
  visible,
  isFromDealer,
  setMonthlyPayment,
  openModal,
}: Props) {
  const terms = useLoanTerms(conditions);
  // Remembers which price prop was last taken over, apart from the price that the user may have
  // typed since.
  const [takenPrice, setTakenPrice] = useState(price);
  const [purchasePrice, setPurchasePrice] = useState(price);
  const [enteredDownPayment, setDownPayment] = useState(0);
  // Setting state during render makes React start over before anything with the old price is
  // shown, and the comparison keeps this from looping. A new price replaces a typed one; the
  // entered down payment stays.
  if (takenPrice !== price) {
    setTakenPrice(price);
    setPurchasePrice(price);
  }

  // Caps the value for the calculation but leaves the entry alone. With 40000 entered and a price
  // typed as far as "5", the down payment counts as 5 and the loan is 0; once the price reads
  // 50000, the 40000 count again and the loan is 10000.
  const downPayment = Math.min(enteredDownPayment, purchasePrice);
  const loanAmount = purchasePrice - downPayment;
  const payment = useLoanFigure(calculatePayment, 'monthlyPayment', terms, loanAmount);

  useEffect(() => {
    // An undefined or zero payment is not reported, so the parent keeps the last figure. The
    // parent gets a rounded number, the display below the exact one.
    if (payment) setMonthlyPayment(Math.round(payment));
  }, [payment, setMonthlyPayment]);

  // Caps the down payment only when editing ends: "5" may be the start of "50000".
  const settlePrice = () => {
    // A cleared or zero price falls back to the boat's price. The cap uses settled because
    // purchasePrice still holds the old value in this call: a price of 30000 cuts an entered 40000
    // to 30000.
    const settled = purchasePrice || price;
    setPurchasePrice(settled);
    setDownPayment(Math.min(enteredDownPayment, settled));
  };

  // Has to stay below the hooks, which must run in the same order whether the tab is visible or
  // not.
  if (!visible) return null;
  return (
    <View>
      <NumberField
        label="Purchase price"
        testID="purchase_price_input"
        placeholder={`Min. ${LOWEST_PRICE} - Max. ${HIGHEST_PRICE}`}
        value={purchasePrice ? String(purchasePrice) : ''}
        onChangeText={(text) => setPurchasePrice(dollarsToFloat(text))}
        onBlur={settlePrice}
      />
      <NumberField
        label="Down payment"
        testID="down_payment_input"
        placeholder="$50,000.00"
        value={String(downPayment)}
        onChangeText={(text) => setDownPayment(Math.min(dollarsToFloat(text), purchasePrice))}
      />
      <View style={styles.loanAmount}>
        <Text style={inputStyles.title}>Loan amount</Text>
        <Text testID="loan_amount" style={styles.amount}>
          {priceFormatter(loanAmount)}
        </Text>
      </View>
      <LoanTermFields terms={terms} onBlurRate={terms.restoreRate} />
      <ApplyNowButton
        headerTitle="Monthly Payment"
        amount={payment}
        isFromDealer={isFromDealer}
        openModal={openModal}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  loanAmount: { gap: 8, marginBottom: 16 },
  amount: {
    fontSize: 18,
    lineHeight: 24,
    fontWeight: '600',
    color: legacyColors.color.gray5,
  },
});
