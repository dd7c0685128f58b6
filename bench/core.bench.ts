/*
 * Prints the time taken by two pieces of pure code: normalising listings into result cards, and
 * building the query string of a search request. Both work on made-up input and are timed over
 * many items at once, then divided down to the cost of one unit. Nothing is asserted about the
 * times, so the test fails only if the code throws.
 */
import { Systems } from '@/constants/units';
import { normalizeResultsAsync } from '@/utils/boats/cards';
import type { ListingApiRecord } from '@/utils/boats/types';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';
import {
  buildSearchQuery,
  buildSearchRequestOptions,
  makeQuery,
} from '@/utils/search/searchRequest';

import { measure, report } from './measure';

const PAGE_SIZE = 10;
const LISTINGS = 1_000;
const REQUESTS = 10_000;

/**
 * The id goes into the price and the picture addresses, so the listings differ: id 5 costs 98505.
 */
const listing = (id: number): ListingApiRecord => ({
  id,
  make: 'Cobalt',
  model: 'R8',
  year: 2021,
  class: 'power-bowrider',
  status: 'active',
  specifications: { dimensions: { lengths: { nominal: { ft: 28, m: 8.53 } } } },
  media: Array.from({ length: 12 }, (_, index) => ({
    mediaType: 'image',
    original: { url: `https://pictures.example/img/${id}/${index}.jpg` },
  })),
  price: { type: { amount: { USD: 98_500 + id } } },
  location: { address: { city: 'Stuart', state: 'FL', country: 'US' } },
  owner: { id: 601, name: 'Harbor Sample Sales' },
});

/**
 * Includes the serialising of the parameters, so the whole way from search state to query string
 * is timed.
 */
const buildRequest = (page: number) => {
  const { params, requestConfig } = buildSearchRequestOptions(
    buildSearchQuery({
      ...makeQuery({
        search: {
          queryParams: {
            ...DEFAULT_SEARCH_PARAMS,
            priceMax: '50000',
            priceRevisedSince: '1',
            hullMaterial: 'Fiberglass/Composite',
            multiFacetedMakeModel: '["sea-ray",["sundancer-320"]]|["bay$sea"]',
          },
          useCurrentLocation: true,
        },
        settings: Systems.Imperial,
        location: { lat: 25.77, long: -80.19, enabled: true, available: true },
      }),
      bodyParams: { specifications: { 'dimensions.beam.value': { gt: 8 } } },
      page,
    }),
  );
  return requestConfig.paramsSerializer(params);
};

it('prints what the hot pure code costs', async () => {
  const listings = Array.from({ length: LISTINGS }, (_, id) => listing(id));
  const normalizing = await measure(() =>
    normalizeResultsAsync(listings, { length: 'ft', rate: '7.5' }),
  );
  // 1000 listings make 100 pages of ten, so a total of 50 ms is reported as 500 µs a page.
  report(`${LISTINGS} listings normalised`, normalizing, 'a page of ten', LISTINGS / PAGE_SIZE);

  const building = await measure(() => {
    for (let page = 1; page <= REQUESTS; page += 1) buildRequest(page);
  });
  report(`${REQUESTS} requests built`, building, 'one request', REQUESTS);
});
