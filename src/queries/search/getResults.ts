import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { PAGE_SIZE, USE_SERVER_ADS_VALUE } from '@/shared/constants/searchParams';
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

export const ERROR_MESSAGE_BOATS_FETCH = 'Unable to get search results';

type SearchAnswer = {
  search: { records?: ListingSummary[]; count: number | string };
  sponsored?: { records?: ListingSummary[] };
  serverAds?: { records?: SpotlightAd[] };
};

/** Listings as analytics items; those without an id are left out. */
export const getSafeItemsForFirebase = (listings: readonly ListingSummary[]) =>
  listings.filter(({ id }) => id).map(buildBoatProductFirebase);

const buildRequest = (params: SearchApiQuery, isSavedSearch: boolean, useServerAds: boolean) =>
  buildSearchRequestOptions({
    ...buildSearchQuery(params),
    ...(isSavedSearch && { sponsoredSize: 0 }),
    ...(useServerAds && { useServerAds: USE_SERVER_ADS_VALUE }),
    pageSize: PAGE_SIZE,
  });

/** Listings as the cards draw them: priced per month, with a picture of the cards' size. */
const prepare = <Listing extends ListingSummary>(listings: readonly Listing[], rate?: string) =>
  Promise.all(
    listings.map(async (listing) => {
      const priced = rate ? await formatBoatMonthlyPrice(listing, rate) : listing;
      return { ...priced, img: normalizeBoatImageUrl(priced.img, IMAGE_SIZES.LIST_ITEM) };
    }),
  );

/** Fetches one page of a search. Never throws: a failure is a page with an `error`. */
export const getResults = async (
  params: SearchApiQuery,
  routeNameForTracking: string,
  rate?: string,
  isSavedSearch = false,
  useServerAds = false,
): Promise<SearchResultsPage> => {
  try {
    const { body, requestConfig } = buildRequest(params, isSavedSearch, useServerAds);
    const { data } = await http.post<SearchAnswer>(API_ROUTES.SEARCH, body, requestConfig);
    const { search, sponsored, serverAds } = data;
    const found = search.records ?? [];
    const ads = serverAds?.records ?? [];
    const count = Number(search.count);
    // Without a number of matches nobody could tell where the list ends.
    const isBroken = Number.isNaN(count) || (params.page === 1 && count > 0 && found.length === 0);
    if (isBroken) throw new Error(ERROR_MESSAGE_BOATS_FETCH);

    sendEvent(FIREBASE_EVENTS.VIEW_ITEM_LIST, {
      detailed_page_name: routeNameForTracking,
      item_list_name: LISTING_LOCATIONS.SEARCH_RESULTS,
      items: getSafeItemsForFirebase(found),
      search_results_count: String(count),
    });
    const records = await prepare(found, rate);
    const sponsoredBoats = await prepare(sponsored?.records ?? [], rate);
    for (const ad of ads) void trackSpotlightAdReceipt(ad);
    const spotlightAds = await prepare(ads, rate);
    return { records, sponsoredBoats, spotlightAds, count };
  } catch (failure) {
    const error = backendMessage(failure) ?? ERROR_MESSAGE_BOATS_FETCH;
    return { error, failure, records: [], sponsoredBoats: [], spotlightAds: [], count: 0 };
  }
};
