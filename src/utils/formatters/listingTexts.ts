/*
 * Turns listing data into short display texts: a price, a place, boat names and a prefilled
 * contact message. The names share one joiner that leaves out falsy parts, and the contact message
 * builds on the product name. Missing data leads to a fallback or an empty text, not to an error.
 */
import { DEFAULT_CURRENCY, type CurrencySymbols } from '@/shared/constants';

import type { ListingAddress, ListingPrice } from '../boatListing/types';
import { formatPrice } from './price';

interface Named {
  make?: string;
  model?: string;
  year?: number | string;
}

const PRICE_ON_REQUEST = 'Request a Price';

const joinSet = (parts: readonly unknown[], separator = ' ') =>
  parts.filter(Boolean).join(separator);

export function getPrice(
  price: ListingPrice | null | undefined,
  currency: keyof typeof CurrencySymbols = DEFAULT_CURRENCY,
) {
  if (!price?.type || price.hidden) return PRICE_ON_REQUEST;
  // The first set of amounts that is neither null nor undefined is used as a whole; currencies are
  // not mixed from several sets.
  const amounts = price.type.amount ?? price.type.baseAmount ?? price.specialAmount;
  return amounts ? formatPrice(amounts[currency], currency) : PRICE_ON_REQUEST;
}

/** The two narrowest of city, state and country; never a city or a state alone. */
export function getLocation(address?: ListingAddress | null) {
  const { city, state, country } = address ?? {};
  if (state && city) return `${city}, ${state}`;
  if (country && state) return `${state}, ${country}`;
  if (country && city) return `${city}, ${country}`;
  return country ?? '';
}

export const formatBoatTitle = ({ make, model }: Named) => joinSet([make, model]);

export const formatBoatProductName = (boat?: Named) =>
  joinSet([boat?.year, boat?.make, boat?.model]);

export function formatContactFormPreFilledComment(boat?: Named) {
  // Without year, make and model the name is empty, and the && below returns that empty text
  // instead of a sentence with a gap.
  const name = formatBoatProductName(boat);
  return (
    name && `I'm interested in getting more information about your ${name}. Please contact me.`
  );
}
