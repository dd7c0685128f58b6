import { CorvexLoanCalculator } from '@packages/financing-client';

import { DEFAULT_CURRENCY, CurrencySymbols } from '@/constants/units';
import { crashReports } from '@/platform/crashReports';

import type { ListingPrice, MonthlyPayment, PriceAsNumber, RecentBoat } from './types';

type Currency = keyof typeof CurrencySymbols;

const PRICE_ON_REQUEST = 'Request a Price';

/** Loan terms in months; prices from the maximum on take the long one. */
export const MONTHLY_PRICES_CONFIG = {
  MAXIMUM_AMOUNT_FOR_SHORT_TERM: 50000,
  terms: { TWENTY_YEARS: 240, FIFTEEN_YEARS: 180 },
} as const;

const groupThousands = (digits: number | string) => String(digits).replace(/\B(?=(\d{3})+$)/g, ',');

/** "$1,250,000"; empty text when the amount holds no number. */
export function formatPrice(amount: number | string | null | undefined, currency: Currency) {
  const number = parseFloat(String(amount ?? '').replace(/[^\d.]/g, ''));
  if (Number.isNaN(number)) return '';
  return `${CurrencySymbols[currency]}${groupThousands(Math.round(number))}`;
}

const dollars = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

/** "$1,234.50" */
export const priceFormatter = (amount: number) => dollars.format(amount);

/** By how much a price went down: 950, 1.5k, 2k */
export function formatPriceDifference(difference: number) {
  if (!(difference >= 1000)) return String(difference);
  const isWhole = difference % 1000 === 0;
  return `${isWhole ? difference / 1000 : (Math.round(difference / 100) / 10).toFixed(1)}k`;
}

/** A price as text, in whichever form the backend writes it: a record, an amount or a text. */
export function getPrice(
  price: ListingPrice | number | string | null | undefined,
  currency: Currency = DEFAULT_CURRENCY,
) {
  if (typeof price === 'string') return price;
  if (typeof price === 'number') return price ? formatPrice(price, currency) : PRICE_ON_REQUEST;
  if (!price?.type || price.hidden) return PRICE_ON_REQUEST;
  const amounts = price.type.amount ?? price.type.baseAmount ?? price.specialAmount;
  return amounts ? formatPrice(amounts[currency], currency) : PRICE_ON_REQUEST;
}

/** Each boat once, with its price as text. */
export function formatRecentBoats(boats: readonly RecentBoat[]) {
  const seen = new Set<RecentBoat['id']>();
  return boats.flatMap((boat) => {
    if (seen.has(boat.id)) return [];
    seen.add(boat.id);
    return [{ ...boat, price: getPrice(boat.price ?? 'calculating...') }];
  });
}

interface Priced {
  priceAsNumber?: PriceAsNumber;
}

const amountOf = ({ value, multiplier }: PriceAsNumber) => value / multiplier;

/** The loan term in months: dearer boats are paid off over a longer time. */
export function getTermByAmount({ priceAsNumber }: Priced) {
  const { MAXIMUM_AMOUNT_FOR_SHORT_TERM, terms } = MONTHLY_PRICES_CONFIG;
  return priceAsNumber && amountOf(priceAsNumber) >= MAXIMUM_AMOUNT_FOR_SHORT_TERM
    ? terms.TWENTY_YEARS
    : terms.FIFTEEN_YEARS;
}

/** Adds the estimated monthly payment where price and rate are known. */
export async function formatBoatMonthlyPrice<Listing extends Priced>(
  listing: Listing,
  rate: number | string,
): Promise<Listing & MonthlyPayment> {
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
