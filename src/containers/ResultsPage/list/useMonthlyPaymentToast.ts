/*
 * Keeps the loan that a toast explains: a press stores the boat's term with the current rate,
 * closing hides it.
 */
import { useCallback, useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import { getTermByAmount } from '@/utils/boats/prices';
import type { ListingSummary } from '@/utils/boats/types';

const INITIAL_MONTHLY_PAYMENT_STATE = {
  isVisible: false,
  /** In months. */
  term: '',
  /** In percent. */
  apr: '',
};

/** The loan that the toast explains. */
export const useMonthlyPaymentToast = () => {
  const [monthlyPaymentToast, setToast] = useState(INITIAL_MONTHLY_PAYMENT_STATE);
  const apr = useAppSelector(({ app }) => String(app.corvexData.rate ?? ''));

  // The rate is copied here, so an open toast ignores later changes in the store.
  const handleMonthlyPaymentPress = useCallback(
    (boat: ListingSummary) =>
      setToast({ isVisible: true, term: String(getTermByAmount(boat)), apr }),
    [apr],
  );
  // Keeps term and rate, so the text stays whole while it closes.
  const handleOnCloseMonthlyPaymentToast = useCallback(
    () => setToast((toast) => ({ ...toast, isVisible: false })),
    [],
  );
  return { monthlyPaymentToast, handleMonthlyPaymentPress, handleOnCloseMonthlyPaymentToast };
};
