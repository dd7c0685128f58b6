/*
 * Answers the boat search, the page of one boat and the lists of related boats. Boats come from
 * findBoat by id, which can also return removed ones, and each route decides what to do with
 * those. The stock supplies the boats to compare with and the cards that go into the lists.
 */
import { failure } from '../http/answers.ts';
import type { Route } from '../http/types.ts';
import { createDetails } from './details/details.ts';
import { similarBoats, sellersOtherBoats } from './search/related.ts';
import { search } from './search/search.ts';
import type { Stock } from './search/search.ts';
import type { Boat } from './types.ts';

const MORE_BOATS = 10;

export function createBoatRoutes(
  stock: Stock,
  findBoat: (id: number) => Boat | undefined,
): Route[] {
  const noSuchBoat = failure(404, 'No such boat');
  return [
    {
      method: 'POST',
      path: '/app/mobile/search/boat',
      handler: ({ query, json }) => ({ json: search(stock, query, json) }),
    },
    { method: 'GET', path: '/ads/:id/:action', handler: () => ({ status: 204 }) },
    {
      method: 'GET',
      path: '/app/mobile/v3/boat/:id',
      handler: ({ params, query, tlsOrigin }) => {
        const boat = findBoat(Number(params.id));
        if (!boat || boat.status === 'removed') return noSuchBoat;
        // Left out, the limit is 11; zero or text that is no number gives 0.
        const similar = similarBoats(stock.boats, boat, Number(query.similarBoatsMax ?? 11) || 0);
        // The full list is needed for the count, which adds one for this boat, while only the
        // first ten ids are sent as moreBoats.
        const others = sellersOtherBoats(stock.boats, boat);
        return {
          json: createDetails(boat, query, {
            attributes: stock.card(boat).attributes,
            similarBoats: similar.map((one) => stock.card(one, query.length)),
            moreBoats: others.slice(0, MORE_BOATS).map(({ id }) => id),
            activeListings: others.length + 1,
            siteAddress: tlsOrigin,
          }),
        };
      },
    },
    {
      method: 'GET',
      path: '/app/mobile/related/boats',
      handler: ({ query }) => {
        // Unknown and removed ids drop out without an error, and the rest keep the order in which
        // they were asked for.
        const records = (query.ids ?? '').split(',').flatMap((id) => {
          const boat = findBoat(Number(id));
          return boat && boat.status !== 'removed' ? [stock.card(boat)] : [];
        });
        return { json: { records } };
      },
    },
    {
      method: 'GET',
      path: '/app/mobile/related/:id',
      handler: ({ params, query }) => {
        const boat = findBoat(Number(params.id));
        // Unlike the boat page, this accepts a removed boat, so its visitors can still be shown
        // others.
        if (!boat) return noSuchBoat;
        // Here zero falls back to 10 as well, just like a missing or unreadable size.
        const boats = similarBoats(stock.boats, boat, Number(query.pageSize) || 10);
        return {
          json: {
            boats: boats.map((one) => stock.card(one)),
            searchParameters: { class: boat.boatClass },
          },
        };
      },
    },
  ];
}
