/*
 * Answers one catalogue search with a page of cards, promoted boats and facets. The query and body
 * become one set of filters, which the stock passes first; the matches are then sorted before they
 * are cut to a page, so that pages follow on from each other. Promoted boats must pass the same
 * filters, and are left out when the main search finds nothing.
 */
import type { Card } from '../card.ts';
import type { Boat } from '../types.ts';
import { filterWithFacets } from './facets.ts';
import { createFilters, searchPosition } from './filters.ts';
import type { Query } from './filters.ts';
import { sortBoats } from './sorting.ts';

const PAGE_SIZE = 10;
const LARGEST_PAGE = 100;
const AD_ACTIONS = ['onreceipt', 'onviewport', 'onclick'];

export type Stock = {
  boats: readonly Boat[];
  sponsored: readonly Boat[];
  ads: readonly Boat[];
  card: (boat: Boat, unit?: string) => Card;
};

export function search({ boats, sponsored, ads, card }: Stock, query: Query, body: unknown) {
  const filters = createFilters(query, body);
  const { matches, facets } = filterWithFacets(boats, filters);
  const fitting = (promoted: readonly Boat[]) =>
    matches.length > 0 ? filterWithFacets(promoted, filters).matches : [];
  const sorted = sortBoats(matches, query.sort, searchPosition(query));
  // "0" and unreadable text both fall back to 10, and "500" is held at 100.
  const size = Math.min(readCount(query.pageSize, PAGE_SIZE) || PAGE_SIZE, LARGEST_PAGE);
  // Pages count from 1, so page 3 of size 10 starts at index 20; page "0" is read as the first.
  const start = (Math.max(1, readCount(query.page, 1)) - 1) * size;
  const unit = query.uom === 'm' ? 'm' : 'ft';
  const toCard = (boat: Boat) => card(boat, unit);

  return {
    search: { count: matches.length, records: sorted.slice(start, start + size).map(toCard) },
    sponsored: {
      records: fitting(sponsored).slice(0, readCount(query.sponsoredSize, 0)).map(toCard),
    },
    serverAds:
      query.useServerAds === 'true'
        ? {
            records: fitting(ads).map((boat) => ({ ...toCard(boat), actions: adActions(boat) })),
          }
        : undefined,
    facets,
  };
}

function adActions({ id }: Boat) {
  return AD_ACTIONS.map((action) => ({ action, url: `/ads/${id}/${action}` }));
}

function readCount(text: string | undefined, otherwise: number): number {
  const count = Number.parseInt(text ?? '', 10);
  // NaN fails this comparison too, so missing text and negative numbers both give the fallback.
  return count >= 0 ? count : otherwise;
}
