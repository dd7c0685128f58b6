/*
 * Posts a search and turns the answer into a page of listings, sponsored boats and ads with
 * pictures of card size. A good answer is also reported to analytics and its ads are acknowledged;
 * a failure comes back as an empty page, so callers have to look at its error. Monthly payments
 * are a separate step on a finished page, which lets a rate arrive later without another request.
 */
import { API_ROUTES } from '@/constants/apiRoutes';
import { PAGE_SIZE, USE_SERVER_ADS_VALUE } from '@/constants/searchParams';
import { http } from '@/store';
import { trackSpotlightAdReceipt, type SpotlightAd } from '@/utils/ads';
import { FIREBASE_EVENTS, LISTING_LOCATIONS, sendEvent } from '@/utils/analytics';
import { buildBoatProductFirebase } from '@/utils/analytics/analyticsDetails';
import { formatBoatMonthlyPrice } from '@/utils/boats/prices';
import type { ListingSummary } from '@/utils/boats/types';
import { backendMessage } from '@/utils/http';
import { IMAGE_SIZES, normalizeBoatImageUrl } from '@/utils/images';
import {
  buildSearchQuery,
  buildSearchRequestOptions,
  type SearchApiQuery,
} from '@/utils/search/searchRequest';

import type { SearchResultsPage } from './types';

/**
 * Used for answers that make no sense and for failures that bring no message of their own.
 */
export const ERROR_MESSAGE_BOATS_FETCH = 'Unable to get search results';

type SearchAnswer = {
  search: { records?: ListingSummary[]; count: number | string };
  sponsored?: { records?: ListingSummary[] };
  serverAds?: { records?: SpotlightAd[] };
};

/** Listings as analytics items; those without an id are left out. */
export const getSafeItemsForFirebase = (listings: readonly ListingSummary[]) =>
  listings.filter(({ id }) => id).map(buildBoatProductFirebase);

/**
 * Later entries win: a saved search sets the sponsored size to 0 over the built query, and no
 * caller can change the page size.
 */
const buildRequest = (params: SearchApiQuery, isSavedSearch: boolean, useServerAds: boolean) =>
  buildSearchRequestOptions({
    ...buildSearchQuery(params),
    ...(isSavedSearch && { sponsoredSize: 0 }),
    ...(useServerAds && { useServerAds: USE_SERVER_ADS_VALUE }),
    pageSize: PAGE_SIZE,
  });

/** Listings with a picture of the cards' size. */
const prepare = <Listing extends ListingSummary>(listings: readonly Listing[]) =>
  listings.map((listing) => ({
    ...listing,
    img: normalizeBoatImageUrl(listing.img, IMAGE_SIZES.LIST_ITEM),
  }));

/** Adds what each boat costs per month, once the rate is known. */
export const addPayments = async (
  page: SearchResultsPage,
  rate: number | null,
): Promise<SearchResultsPage> => {
  // A page that already has this rate is returned as the same object, so nothing that depends on
  // it changes. Only null means unknown; a rate of 0 is applied.
  if (rate === null || page.rate === rate) return page;
  const price = <Listing extends ListingSummary>(listings: readonly Listing[]) =>
    Promise.all(listings.map((listing) => formatBoatMonthlyPrice(listing, rate)));
  const [records, sponsoredBoats, spotlightAds] = await Promise.all([
    price(page.records),
    price(page.sponsoredBoats),
    price(page.spotlightAds),
  ]);
  // The rate is noted on the new page, which is how the next call recognizes that there is nothing
  // to do.
  return { ...page, rate, records, sponsoredBoats, spotlightAds };
};

/** Fetches one page of a search. Never throws: a failure is a page with an `error`. */
export const getResults = async (
  params: SearchApiQuery,
  routeNameForTracking: string,
  isSavedSearch = false,
  useServerAds = false,
): Promise<SearchResultsPage> => {
  try {
    const { body, requestConfig } = buildRequest(params, isSavedSearch, useServerAds);
    const { data } = await http.post<SearchAnswer>(API_ROUTES.SEARCH, body, requestConfig);
    const { search, sponsored, serverAds } = data;
    const found = search.records ?? [];
    const ads = serverAds?.records ?? [];
    // The count may be text: '25' becomes 25, while a missing one becomes NaN and fails the check
    // below.
    const count = Number(search.count);
    // Without a number of matches nobody could tell where the list ends.
    const isBroken = Number.isNaN(count) || (params.page === 1 && count > 0 && found.length === 0);
    // A count of 3 without records fails on the first page only. On later pages an empty list is
    // accepted, and so is a count of 0.
    if (isBroken) throw new Error(ERROR_MESSAGE_BOATS_FETCH);

    // Comes after the check, so that a broken answer isn't reported as a viewed list.
    sendEvent(FIREBASE_EVENTS.VIEW_ITEM_LIST, {
      detailed_page_name: routeNameForTracking,
      item_list_name: LISTING_LOCATIONS.SEARCH_RESULTS,
      items: getSafeItemsForFirebase(found),
      search_results_count: String(count),
    });
    // Not awaited, so the receipts don't hold up the page.
    for (const ad of ads) void trackSpotlightAdReceipt(ad);
    return {
      records: prepare(found),
      sponsoredBoats: prepare(sponsored?.records ?? []),
      spotlightAds: prepare(ads),
      count,
    };
  } catch (failure) {
    const error = backendMessage(failure) ?? ERROR_MESSAGE_BOATS_FETCH;
    // The count of 0 also occurs in a successful search without matches; only the error tells the
    // two apart. The failure keeps the thrown value for callers that want to pass it on.
    return { error, failure, records: [], sponsoredBoats: [], spotlightAds: [], count: 0 };
  }
};
