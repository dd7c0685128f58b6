/*
 * Holds the limits, suggested terms and explanatory text for the loan calculator. The price
 * threshold and both terms come from the shared monthly price settings, so a change there carries
 * over to here, while the other values are set in place.
 */
import { MONTHLY_PRICES_CONFIG } from '@/shared/constants';

export const BOAT_PRICE_TERM_THRESHOLD = MONTHLY_PRICES_CONFIG.MAXIMUM_AMOUNT_FOR_SHORT_TERM;

/** In months. */
export const SUGGESTED_TERM_ABOVE_THRESHOLD = MONTHLY_PRICES_CONFIG.terms.TWENTY_YEARS;
export const SUGGESTED_TERM_BELOW_THRESHOLD = MONTHLY_PRICES_CONFIG.terms.FIFTEEN_YEARS;
export const MINIMUM_TERM_LENGTH_IN_MONTHS = 1;

/** Only named in the price field's placeholder: loans start lower. */
export const PURCHASE_PRICE_RANGE = { MIN: 25000, MAX: 2000000 } as const;

export const CALCULATOR_ADJUSTMENT_TEXT =
  'Adjust the loan term, down payment amount and interest rate to see results based on the numbers you provide – and how any changes to those numbers may affect your payment.';
