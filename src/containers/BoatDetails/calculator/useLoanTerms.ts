import { useState } from 'react';

import type { MonthlyPaymentConditions } from '@/utils/boats/types';

const RATE_IN_PROGRESS = /^(?:\d+(?:[.,]\d{0,2})?)?$/;

/** Term and rate of one tab: the listing's, until the user changes them or the listing does. */
export const useLoanTerms = (conditions: MonthlyPaymentConditions) => {
  const [taken, setTaken] = useState(conditions);
  const [term, setTerm] = useState(conditions.termInMonths);
  const [rate, setRate] = useState(String(conditions.rateInPercentage));
  if (taken !== conditions) {
    setTaken(conditions);
    setTerm(conditions.termInMonths);
    setRate(String(conditions.rateInPercentage));
  }

  return {
    term,
    setTerm,
    rate,
    /** Takes what may become a rate, and refuses everything else. */
    changeRate: (text: string) => RATE_IN_PROGRESS.test(text) && setRate(text),
    restoreRate: () => rate === '' && setRate(String(conditions.rateInPercentage)),
  };
};

export type LoanTerms = ReturnType<typeof useLoanTerms>;
