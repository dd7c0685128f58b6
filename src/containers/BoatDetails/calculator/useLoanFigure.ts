import { useEffect, useState } from 'react';

import { crashReports } from '@/platform/crashReports';
import type { calculatePayment } from '@/utils/financing';
import { convertToFloat } from '@/utils/financing';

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
