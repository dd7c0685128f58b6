import type { Route } from '../http/types.ts';
import { createCard, createLikedRecord } from './card.ts';
import type { Card } from './card.ts';
import { createFixedBoats, createPromotedBoats } from './fixed.ts';
import type { Boat } from './types.ts';

export type { Boat } from './types.ts';

export type Catalogue = {
  routes: Route[];
  /** Every known boat, with the promoted and the removed ones. */
  boat(id: number): Boat | undefined;
  /** What a seller publishes changes the public listing. */
  change(id: number, changes: Partial<Omit<Boat, 'id'>>): void;
  card(boat: Boat): Card;
  likedRecord(boat: Boat): ReturnType<typeof createLikedRecord>;
};

export function createCatalogue({ now = new Date() }: { now?: Date; generated?: number } = {}): Catalogue {
  const boats = createFixedBoats(now);
  const byId = new Map([...boats, ...createPromotedBoats(now)].map((boat) => [boat.id, boat]));
  return {
    routes: [],
    boat: (id) => byId.get(id),
    change: (id, changes) => void Object.assign(byId.get(id) ?? {}, changes),
    card: (boat) => createCard(boat, now),
    likedRecord: (boat) => createLikedRecord(boat, now),
  };
}
