/*
 * Orders boats by a text such as "price-desc": the part before the dash picks a key reader, the
 * part after it the direction. Keys are read once per boat before sorting, and the result is a new
 * array, so the stock keeps its order.
 */
import { milesBetween } from '../places.ts';
import type { Position } from '../places.ts';
import type { Boat } from '../types.ts';

type Key = number | string | undefined;

const KEYS: Record<string, (boat: Boat, from?: Position) => Key> = {
  modified: lastChange,
  price: (boat) => boat.price,
  year: (boat) => boat.year,
  length: (boat) => boat.lengthFt,
  make: (boat) => boat.make.toLowerCase(),
  model: (boat) => boat.model.toLowerCase(),
  // Without a starting position or a place the key is undefined, which sends the boat to the end.
  proximity: (boat, from) => from && boat.place && milesBetween(from, boat.place),
};

/** Boats without a value come last in both directions; equal ones keep their order. */
export function sortBoats(boats: readonly Boat[], sort = '', from?: Position): Boat[] {
  const [field = '', direction] = sort.split('-');
  const readKey = KEYS[field];
  if (!readKey) return [...boats];
  const sign = direction === 'desc' ? -1 : 1;
  return boats
    .map((boat) => ({ boat, key: readKey(boat, from) }))
    .sort((a, b) => {
      if (a.key === b.key) return 0;
      // These two results leave out the sign, or descending order would bring boats without a
      // value to the front.
      if (a.key === undefined) return 1;
      if (b.key === undefined) return -1;
      return a.key < b.key ? -sign : sign;
    })
    .map(({ boat }) => boat);
}

function lastChange({ published, priceDrop }: Boat): string {
  return priceDrop && priceDrop.date > published ? priceDrop.date : published;
}
