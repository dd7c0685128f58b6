/*
 * Lists, adds and removes the liked boats of the signed-in account. A like holds just a boat id
 * and a time, and the boat is looked up in the catalogue on each read. Adding and removing take
 * their ids from the query text through boatIds.
 */
import type { Boat, Catalogue } from '../catalogue/index.ts';
import { DONE } from '../http/answers.ts';
import type { Route, SandboxRequest } from '../http/types.ts';
import type { Accounts } from './accounts.ts';

const PATH = '/secured/user/liked/boats';

type Liked = { boat: Boat; time: number };

const SORT_VALUES: Record<string, (liked: Liked) => number> = {
  saved: ({ time }) => time,
  modified: ({ boat }) => Date.parse(boat.published),
  // A boat without a price counts as 0 and so comes first in ascending order.
  price: ({ boat }) => boat.price ?? 0,
  year: ({ boat }) => boat.year,
  length: ({ boat }) => boat.lengthFt,
};

export function likeRoutes({ secured }: Accounts, catalogue: Catalogue): Route[] {
  return [
    {
      method: 'GET',
      path: PATH,
      handler: secured(({ likes }, { query }) => {
        // A like whose boat the catalogue does not find is missing from the answer and its count,
        // but stays in the account.
        const liked = likes.flatMap(({ boatId, time }) => {
          const boat = catalogue.boat(boatId);
          return boat ? [{ boat, time }] : [];
        });
        const boats = sorted(liked, query.sort).map(({ boat }) => catalogue.likedRecord(boat));
        return { json: { count: boats.length, boats } };
      }),
    },
    {
      method: 'POST',
      path: PATH,
      handler: secured((account, request) => {
        for (const boatId of boatIds(request)) {
          // Checked afresh for each id, so "1002,1002" adds one like, and liking a boat again
          // keeps its first time.
          const isNew = !account.likes.some((like) => like.boatId === boatId);
          if (isNew && catalogue.boat(boatId)) account.likes.unshift({ boatId, time: Date.now() });
        }
        return DONE;
      }),
    },
    {
      method: 'DELETE',
      path: PATH,
      handler: secured((account, request) => {
        const ids = boatIds(request);
        account.likes = account.likes.filter(({ boatId }) => !ids.includes(boatId));
        return DONE;
      }),
    },
  ];
}

function boatIds({ query }: SandboxRequest): number[] {
  // Without the boats parameter this gives [0], not an empty list, because Number('') is 0.
  return (query.boats ?? '').split(',').map(Number);
}

/** Likes of one moment keep their order, the newest first. */
function sorted(liked: Liked[], sort = 'saved-desc'): Liked[] {
  const [name = '', direction] = sort.split('-');
  const value = SORT_VALUES[name] ?? SORT_VALUES.saved;
  // "price-asc" sorts upwards; any other direction, or none, sorts downwards.
  const sign = direction === 'asc' ? 1 : -1;
  // toSorted is stable and leaves its input alone, so equal values keep the newest-first order
  // that unshift made.
  return value ? liked.toSorted((a, b) => sign * (value(a) - value(b))) : liked;
}
