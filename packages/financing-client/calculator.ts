/** A figure, or empty text where the sum gave no number. */
export type LoanFigure = number | '';

export interface LoanCalculationResult {
  monthlyPayment: LoanFigure;
  totalLoanAmount: LoanFigure;
  totalPrincipal: LoanFigure;
  totalInterest: LoanFigure;
}

/**
 * An exact half cent goes up, 0.125 to 0.13; NaN and Infinity pass through unchanged.
 */
const toCents = (amount: number) => Number(amount.toFixed(2));

/**
 * The monthly rate as a fraction, and what one unit grows to over the term: 6 percent gives 0.005,
 * and 240 months a factor of about 3.31.
 */
function growth(ratePercent: number, termMonths: number) {
  const rate = ratePercent / 100 / 12;
  return { rate, factor: (1 + rate) ** termMonths };
}

/** Annuity loans: what an amount costs each month, and which amount a payment repays. */
export class CorvexLoanCalculator {
  static formatValue(value: number | string): LoanFigure {
    // Empty text converts to 0, whereas "abc" becomes NaN and so empty text.
    const number = Number(value);
    if (Number.isNaN(number)) return '';
    return number === 0 ? 0 : number;
  }

  static async calculateMonthlyPayment(
    ratePercent: number,
    termMonths: number,
    principal: number | string,
  ): Promise<LoanCalculationResult> {
    const { formatValue } = CorvexLoanCalculator;
    const borrowed = Number(principal);
    const { rate, factor } = growth(ratePercent, termMonths);
    // A factor of 1 would make the annuity formula divide by zero. Without interest the amount is
    // spread evenly, 12000 over 12 months being 1000; a term of 0 gives Infinity, or NaN if
    // nothing is borrowed.
    const payment = toCents(
      factor - 1 === 0 ? borrowed / termMonths : (borrowed * rate * factor) / (factor - 1),
    );
    // Built on the rounded payment, so it matches the instalments: 240 times 716.43 is 171943.2.
    const total = toCents(termMonths * payment);
    return {
      monthlyPayment: formatValue(payment),
      totalLoanAmount: formatValue(total),
      totalPrincipal: formatValue(borrowed),
      totalInterest: formatValue(total - borrowed),
    };
  }

  static async calculateTotalLoanAmount(
    ratePercent: number,
    termMonths: number,
    monthlyPayment: number,
  ): Promise<LoanCalculationResult> {
    const { formatValue } = CorvexLoanCalculator;
    const { rate, factor } = growth(ratePercent, termMonths);
    // The annuity formula solved for the amount; it stays unrounded, so 716.43 over 240 months at
    // 6 percent gives about 99999.852.
    const principal =
      factor * rate === 0
        ? monthlyPayment * termMonths
        : (monthlyPayment * (factor - 1)) / (factor * rate);
    const total = toCents(termMonths * monthlyPayment);
    return {
      monthlyPayment: formatValue(monthlyPayment),
      totalLoanAmount: formatValue(total),
      totalPrincipal: formatValue(principal),
      totalInterest: formatValue(toCents(total - principal)),
    };
  }
}
