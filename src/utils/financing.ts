import { CorvexLoanAPI, CorvexLoanCalculator } from '@packages/financing-client';
import { ValidationBuilder, ValidationResult } from '@packages/financing-client/validation';

import { inAppBrowser } from '@/platform/inAppBrowser';
import { PRIVATE_SESSION } from '@/platform/inAppBrowser/session';
import { setting } from '@/platform/settings';

import { MONTHLY_PRICES_CONFIG } from './boats/prices';
import { loggers } from './logging';

export const BOAT_PRICE_TERM_THRESHOLD = MONTHLY_PRICES_CONFIG.MAXIMUM_AMOUNT_FOR_SHORT_TERM;

/** In months. */
export const SUGGESTED_TERM_ABOVE_THRESHOLD = MONTHLY_PRICES_CONFIG.terms.TWENTY_YEARS;
export const SUGGESTED_TERM_BELOW_THRESHOLD = MONTHLY_PRICES_CONFIG.terms.FIFTEEN_YEARS;
export const MINIMUM_TERM_LENGTH_IN_MONTHS = 1;

/** Only shown in the price field's placeholder; the real minimum for a loan is lower. */
export const PURCHASE_PRICE_RANGE = { MIN: 25000, MAX: 2000000 } as const;

export const CALCULATOR_ADJUSTMENT_TEXT =
  'Adjust the loan term, down payment amount and interest rate to see results based on the numbers you provide – and how any changes to those numbers may affect your payment.';

export const calculatePayment = CorvexLoanCalculator.calculateMonthlyPayment;
export const calculateTotalLoanAmount = CorvexLoanCalculator.calculateTotalLoanAmount;

/** "$125,000" is 125000; a text without digits is 0. */
export const sanitizeStringToNumber = (text: string) => Number(text.replace(/[^\d.]/g, ''));

/** Takes a decimal comma too; 0 when the text begins with no number. */
export const convertToFloat = (text: string) => parseFloat(text.replace(',', '.')) || 0;

export const calculateTermInYears = (months: number) => Math.floor(months / 12);

export const calculateYearToMonth = (years: string) => Number(years) * 12;

/** As typed into a field of dollars: "$1,500.50", "1500,5". Never below zero. */
export const dollarsToFloat = (text: string) =>
  Math.max(0, convertToFloat(text.replace(/[$\s]|,(?=\d{3}(?!\d))/g, '')));

/** Whether a listing is too old, too cheap or too dear for a loan, so that no payment is shown. */
export function hideRule(year?: number | string, price?: string) {
  if (!year || !price) return true;
  const { result } = ValidationBuilder.New()
    .add(CorvexLoanAPI.validateYear(year))
    .add(CorvexLoanAPI.validateLoanAmount(sanitizeStringToNumber(price)))
    .build();
  return result === ValidationResult.Error;
}

/** Tells the lender where the applicant comes from. */
const REFERRAL = new URLSearchParams({
  purpose: 'Boat',
  source: '101458',
  subsource: '270',
  utm_source: 'quaymart',
  utm_medium: 'internalreferral',
  utm_campaign: 'QMMAFinancePage',
  utm_content: 'prequalapplycta',
});

const applicationPage = () => `${setting('WEB_SITE_BASE_URL')}/boat-loans/apply/?${REFERRAL}`;

/** Opens a page about loans. Completes when the user has closed it, and never fails. */
export async function openFinancingWebview(page = applicationPage()): Promise<void> {
  try {
    if (!(await inAppBrowser.isAvailable())) return;
    await inAppBrowser.openAuthSession(page, '', {
      ...PRIVATE_SESSION,
      dismissButtonStyle: 'done',
    });
  } catch (error) {
    loggers.corvex.log(`Error opening inAppBrowser ${error}`);
  }
}
