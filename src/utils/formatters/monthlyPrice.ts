/*
 * Estimates the monthly loan payment for a listing and returns a copy of the listing with the
 * formatted payment and its conditions. The price decides the loan term, and both go to the loan
 * calculator together with the rate. Without a price or a usable rate, or when the calculation
 * fails, the same listing comes back unchanged.
 */
import { CorvexLoanCalculator } from '@packages/financing-client';

import { crashReports } from '@/platform/crashReports';
import { DEFAULT_CURRENCY, MONTHLY_PRICES_CONFIG } from '@/shared/constants';

import type { MonthlyPayment, PriceAsNumber } from '../boatListing/types';
import { formatPrice } from './price';

interface Priced {
  priceAsNumber?: PriceAsNumber;
}

/**
 * The price is a scaled number: value 1250000 with multiplier 100 means 12500.
 */
const amountOf = ({ value, multiplier }: PriceAsNumber) => value / multiplier;

/** The loan term in months: dearer boats are paid off over a longer time. */
export function getTermByAmount({ priceAsNumber }: Priced) {
  const { MAXIMUM_AMOUNT_FOR_SHORT_TERM, terms } = MONTHLY_PRICES_CONFIG;
  // An amount equal to the limit already gets the longer term; an unknown price gets the shorter
  // one.
  return priceAsNumber && amountOf(priceAsNumber) >= MAXIMUM_AMOUNT_FOR_SHORT_TERM
    ? terms.TWENTY_YEARS
    : terms.FIFTEEN_YEARS;
}

/** Adds the estimated monthly payment where price and rate are known. */
export async function formatBoatMonthlyPrice<Listing extends Priced>(
  listing: Listing,
  rate: number | string,
): Promise<Listing & MonthlyPayment> {
  // Trailing text is ignored, so "7.5%" gives 7.5; text that does not start with a number gives
  // NaN.
  const rateInPercentage = parseFloat(String(rate));
  if (!listing.priceAsNumber || Number.isNaN(rateInPercentage)) return listing;
  try {
    const termInMonths = getTermByAmount(listing);
    const { monthlyPayment } = await CorvexLoanCalculator.calculateMonthlyPayment(
      rateInPercentage,
      termInMonths,
      amountOf(listing.priceAsNumber),
    );
    return {
      ...listing,
      monthlyPayment: formatPrice(monthlyPayment, DEFAULT_CURRENCY),
      monthlyPaymentConditions: { termInMonths, rateInPercentage },
    };
  } catch (error) {
    crashReports.recordError(error);
    return listing;
  }
}
