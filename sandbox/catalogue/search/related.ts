/*
 * Picks the boats to show next to one that is being viewed, leaving out the boat itself and
 * removed ones.
 */
import type { Boat } from '../types.ts';

/** Others of the same class, the closest in length and price first. */
export function similarBoats(boats: readonly Boat[], boat: Boat, count: number): Boat[] {
  // Adds the relative difference in length to the logarithm of the price ratio, so half and double
  // the price are equally far, about 0.69. A missing price counts as 50,000.
  const distance = (other: Boat) =>
    Math.abs(other.lengthFt - boat.lengthFt) / boat.lengthFt +
    Math.abs(Math.log((other.price ?? 50_000) / (boat.price ?? 50_000)));
  return boats
    .filter(
      ({ id, boatClass, status }) =>
        boatClass === boat.boatClass && id !== boat.id && status !== 'removed',
    )
    .map((other) => ({ other, distance: distance(other) }))
    .sort((a, b) => a.distance - b.distance)
    .slice(0, count)
    .map(({ other }) => other);
}

export function sellersOtherBoats(boats: readonly Boat[], boat: Boat): Boat[] {
  return boats.filter(
    ({ id, seller, status }) =>
      seller.id === boat.seller.id && id !== boat.id && status !== 'removed',
  );
}
