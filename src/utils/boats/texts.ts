import type { ListingAddress } from './types';

interface Named {
  make?: string;
  model?: string;
  year?: number | string;
}

/** "2019 Scout 195", without what is missing. */
export const formatBoatProductName = (boat?: Named) =>
  [boat?.year, boat?.make, boat?.model].filter(Boolean).join(' ');

export function formatContactFormPreFilledComment(boat?: Named) {
  const name = formatBoatProductName(boat);
  return (
    name && `I'm interested in getting more information about your ${name}. Please contact me.`
  );
}

/** The two narrowest of city, state and country; never a city or a state alone. */
export function getLocation(address?: ListingAddress | null) {
  const { city, state, country } = address ?? {};
  if (state && city) return `${city}, ${state}`;
  if (country && state) return `${state}, ${country}`;
  if (country && city) return `${city}, ${country}`;
  return country ?? '';
}

export const NumberFormatStyle = { Round: 'round' } as const;

/** Plain digits, or shortened with "K" and "M". */
export function formatResultsCount(
  count: number,
  style?: (typeof NumberFormatStyle)[keyof typeof NumberFormatStyle],
) {
  if (style === NumberFormatStyle.Round) {
    if (count > 999_999) return `${Math.round(count / 1_000_000)}M`;
    if (count > 999) return `${Math.round(count / 1000)}K`;
  }
  return String(count);
}

/** The label of the button that shows the results; without a count when that is unknown. */
export const viewBoats = (count?: number) =>
  count === undefined
    ? 'View boats'
    : `View ${formatResultsCount(count, NumberFormatStyle.Round)} boats`;
