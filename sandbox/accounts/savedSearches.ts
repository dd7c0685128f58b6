/*
 * Lists, adds, replaces and deletes the saved searches of the signed-in account. The handlers work
 * directly on the array inside the account, so its order is the order of saving. What a client
 * sends goes through fromSent, which fills the gaps and brings the search into one text form.
 */
import { DONE, failure } from '../http/answers.ts';
import type { Route } from '../http/types.ts';
import { asRecord, asText } from '../http/values.ts';
import type { SavedSearch } from './account.ts';
import type { Accounts } from './accounts.ts';

/**
 * Follows on from the sample searches, which use the ids 7 to 10.
 */
const FIRST_NEW_ID = 11;

export function savedSearchRoutes({ secured }: Accounts): Route[] {
  // One counter serves all accounts, and a deleted id is not given out again.
  let nextId = FIRST_NEW_ID;
  return [
    {
      method: 'GET',
      path: '/secured/user/saved/searches',
      handler: secured(({ searches }) => ({ json: { searches } })),
    },
    {
      method: 'POST',
      path: '/secured/user/saved/searches',
      handler: secured(({ searches }, { json }) => {
        const stored = fromSent(`${nextId}`, json);
        nextId += 1;
        searches.push(stored);
        return { json: stored };
      }),
    },
    {
      method: 'PUT',
      path: '/secured/user/saved/search/:id',
      handler: secured(({ searches }, { params, json }) => {
        const index = searches.findIndex(({ id }) => id === params.id);
        // For an unknown id the index is -1, which reads as undefined, so the check below covers
        // it.
        const old = searches[index];
        if (!old) return failure(404, 'No such search');
        // Replaces the whole search except its id and first date: a name left out becomes whatever
        // asText gives for undefined, not the old name.
        const changed = { ...fromSent(old.id, json), savedDate: old.savedDate };
        searches[index] = changed;
        return { json: changed };
      }),
    },
    {
      method: 'DELETE',
      path: '/secured/user/saved/search/:id',
      handler: secured(({ searches }, { params }) => {
        const index = searches.findIndex(({ id }) => id === params.id);
        // Without this check splice(-1, 1) would delete the last search.
        if (index < 0) return failure(404, 'No such search');
        searches.splice(index, 1);
        return DONE;
      }),
    },
  ];
}

function fromSent(id: string, json: unknown): SavedSearch {
  const sent = asRecord(json);
  const { bodyParams } = asRecord(sent.searchParams);
  // A missing or unreadable date is replaced by the present moment below, since toISOString throws
  // on an invalid date.
  const saved = new Date(asText(sent.savedDate));
  return {
    id,
    type: asText(sent.type) || 'boats',
    name: asText(sent.name),
    savedDate: (Number.isNaN(saved.getTime()) ? new Date() : saved).toISOString(),
    search: { path: pathOf(sent.search), ...(bodyParams !== undefined && { bodyParams }) },
  };
}

/** Searches that move over from a device come as a record of their fields. */
function pathOf(search: unknown): string {
  if (typeof search === 'string') return search;
  // A record such as { zip: '33101', sort: 'price-asc' } becomes "zip=33101&sort=price-asc".
  return Object.entries(asRecord(search))
    .map(([key, value]) => `${key}=${encodeURIComponent(asText(value))}`)
    .join('&');
}
