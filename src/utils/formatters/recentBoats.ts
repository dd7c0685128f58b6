/*
 * Turns recent boats into display entries, one for each id, with prices written out by getPrice
 * unless they are text already.
 */
import type { RecentBoat } from '../boatListing/types';
import { getPrice } from './listingTexts';

function priceText(price: RecentBoat['price']) {
  if (price === undefined || price === null) return 'calculating...';
  return typeof price === 'string' ? price : getPrice(price);
}

/** Each boat once, with its price as text. */
export function formatRecentBoats(boats: readonly RecentBoat[]) {
  const seen = new Set<RecentBoat['id']>();
  return boats.flatMap((boat) => {
    // The first entry of an id wins; the empty array makes flatMap skip later ones.
    if (seen.has(boat.id)) return [];
    seen.add(boat.id);
    return [{ ...boat, price: priceText(boat.price) }];
  });
}
