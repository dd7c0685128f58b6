import { useEffect, useState } from 'react';

import { crashReports } from '@/platform/crashReports';
import type { MonthlyPaymentConditions } from '@/utils/boats/types';
import { convertToFloat, type calculatePayment } from '@/utils/financing';

type Figure = 'monthlyPayment' | 'totalPrincipal';

/** One figure of a loan, worked out again with every change. Undefined until the first is known. */
export const useLoanFigure = (
  calculate: typeof calculatePayment,
  figure: Figure,
  { rate, term }: { rate: string; term: number },
  amount: number,
) => {
  const [result, setResult] = useState<number>();

  useEffect(() => {
    let isLatest = true;
    calculate(convertToFloat(rate), term, amount).then(
      (loan) => isLatest && setResult(Number(loan[figure])),
      (error) => crashReports.recordError(error).catch(() => {}),
    );
    return () => {
      isLatest = false;
    };
  }, [calculate, figure, rate, term, amount]);

  return result;
};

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
    /** Accepts a complete or partly typed rate and ignores any other input. */
    changeRate: (text: string) => RATE_IN_PROGRESS.test(text) && setRate(text),
    restoreRate: () => rate === '' && setRate(String(conditions.rateInPercentage)),
  };
};

export type LoanTerms = ReturnType<typeof useLoanTerms>;
