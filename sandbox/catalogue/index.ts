/*
 * Puts the catalogue together: boats are created once, from fixed rows and a generator, then
 * indexed by id and handed to the route builders. The lists and the index hold the same objects,
 * so a change made through the index is seen in the lists too. One date, taken at creation, serves
 * all boats and cards.
 */
import type { Route } from '../http/types.ts';
import { createBoatRoutes } from './boatRoutes.ts';
import { createCard, createLikedRecord } from './card.ts';
import type { Card } from './card.ts';
import { financingRoutes } from './financing.ts';
import { createHomeRoutes } from './home.ts';
import { createRecognitionRoutes } from './search/recognition.ts';
import { AD_IDS, PROMOTED_ROWS, SPONSORED_IDS } from './stock/fixedPromoted.ts';
import { createFixedBoat, type FixedRow } from './stock/fixedRow.ts';
import { FIXED_ROWS } from './stock/fixedRows.ts';
import { createGeneratedBoats } from './stock/generated.ts';
import type { Boat } from './types.ts';

export type { Boat } from './types.ts';

const GENERATED_BOATS = 2400;

export type Catalogue = {
  routes: Route[];
  /** Every known boat, with the promoted and the removed ones. */
  boat(id: number): Boat | undefined;
  /** What a seller publishes changes the public listing. */
  change(id: number, changes: Partial<Omit<Boat, 'id'>>): void;
  card(boat: Boat): Card;
  likedRecord(boat: Boat): ReturnType<typeof createLikedRecord>;
};

export function createCatalogue({
  now = new Date(),
  generated = GENERATED_BOATS,
}: { now?: Date; generated?: number } = {}): Catalogue {
  const fixed = (rows: readonly FixedRow[]) => rows.map((row) => createFixedBoat(row, now));
  const boats = [...fixed(FIXED_ROWS), ...createGeneratedBoats(generated, now)];
  // Shown beside the results, counted nowhere.
  const promoted = fixed(PROMOTED_ROWS);
  // If an id occurs twice, the later boat wins, so a promoted boat would hide a listed one with
  // the same id.
  const byId = new Map([...boats, ...promoted].map((boat) => [boat.id, boat]));
  const findBoat = (id: number) => byId.get(id);
  const card = (boat: Boat, unit?: string) => createCard(boat, now, unit);
  const stock = {
    boats,
    sponsored: promoted.filter(({ id }) => SPONSORED_IDS.includes(id)),
    ads: promoted.filter(({ id }) => AD_IDS.includes(id)),
    card,
  };

  return {
    routes: [
      ...createBoatRoutes(stock, findBoat),
      ...createHomeRoutes(stock),
      ...createRecognitionRoutes(stock),
      ...financingRoutes,
    ],
    boat: findBoat,
    // Nested objects such as the hull are replaced whole, not merged. For an unknown id the
    // changes land on a throwaway object, so nothing happens and nothing is thrown.
    change: (id, changes) => void Object.assign(byId.get(id) ?? {}, changes),
    card: (boat) => card(boat),
    likedRecord: (boat) => createLikedRecord(boat, now),
  };
}
