/** @jest-environment ./jest/sandboxEnvironment.js */
import { API_ROUTES } from '@/constants/apiRoutes';
import { http, store } from '@/store';
import {
  beginSearch,
  beginWebSearch,
  selectOption,
  setBodyParams,
  setQuery,
} from '@/store/slices/search';
import { formatBoatMonthlyPrice } from '@/utils/boats/prices';
import type { ListingSummary } from '@/utils/boats/types';
import { buildMakeModelSegment, cleanStringForSearch } from '@/utils/search/makeModel';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';
import {
  buildSearchQuery,
  buildSearchRequestOptions,
  makeQuery,
} from '@/utils/search/searchRequest';
import { webSearchPath } from '@/utils/search/webSearchPath';

import { sandbox } from '../../jest/sandbox';

type SearchAnswer = { search: { count: number; records: ListingSummary[] } };

/** The search of the store, sent as the results page sends it. */
const runSearch = async (page = 1) => {
  // The store is read at call time, so whatever a test dispatched beforehand is part of the
  // request. Only the page comes from the argument.
  const { search, settings, app } = store.getState();
  const query = makeQuery({
    search,
    settings: settings.settings,
    location: app.permissions.location,
  });
  const { body, requestConfig } = buildSearchRequestOptions(
    buildSearchQuery({ ...query, bodyParams: search.bodyParams, page }),
  );
  // Requests recorded so far are dropped first, so the first one listed after the post is the one
  // just sent.
  await sandbox.forgetRequests();
  const { data } = await http.post<SearchAnswer>(API_ROUTES.SEARCH, body, requestConfig);
  const [sent] = await sandbox.requests(API_ROUTES.SEARCH);
  // `fields` holds the decoded query as `name=value` entries. Decoding comes before the split, so
  // a value that itself holds "&" would fall into two entries; tests with such values look at the
  // records instead.
  return { ...data.search, sent, fields: decodeURIComponent(sent?.query ?? '').split('&') };
};

const { dispatch } = store;
// All tests share one store, so each begins with the default search; otherwise the filters of one
// would leak into the next.
beforeEach(() => {
  dispatch(beginSearch(DEFAULT_SEARCH_PARAMS, { useCurrentLocation: false }));
});

it('runs the default search, page by page', async () => {
  const first = await runSearch();
  expect(first.count).toBe(25);
  expect(first.records).toHaveLength(10);
  expect(first.sent?.body).toEqual({});
  expect(first.fields).toEqual(
    expect.arrayContaining([
      'distance=200mi',
      'sort=recommended-desc',
      'page=1',
      'sponsoredSize=3',
      'uom=ft',
      'currency=USD',
    ]),
  );

  const second = await runSearch(2);
  expect(second.fields).toContain('page=2');
  // Ids run on without a gap in this order: page one starts at 1001 and holds ten boats, so page
  // two has to start at 1011. An overlap or a skipped boat would break the equality.
  expect(second.records.map(({ id }) => id)).toEqual(first.records.map(({ id }) => id + 10));

  const [boat] = first.records;
  expect(boat).toMatchObject({ id: 1001, price: '$125,000', location: 'Miami, FL' });
  // The whole price is financed: $125,000 over 240 months at 7.5% a year, or 0.625% a month, comes
  // to about $1,007 a month.
  expect(boat && (await formatBoatMonthlyPrice(boat, '7.5'))).toMatchObject({
    monthlyPayment: '$1,007',
    monthlyPaymentConditions: { termInMonths: 240, rateInPercentage: 7.5 },
  });
});

it('finds the one boat that passes every kind of filter', async () => {
  // These are the values as the store holds them, all strings. The request gives several another
  // form: a lone `priceMin` becomes `300000-`, a lone `lengthMax` becomes `-40`, and `draft`
  // becomes `0-4`.
  const filters = {
    zip: '98101',
    distance: '50',
    condition: 'used',
    sellerType: 'dealer',
    fuelType: 'gasoline',
    engine: 'outboard',
    numberOfEngines: '2',
    engineOneHours: '600',
    draft: '4',
    cabins: '2',
    hullMaterial: 'Fiberglass/Composite,Fiberglass/Reinforced',
    hullShape: 'Deep V',
    hullWarranty: 'true',
    priceMin: '300000',
    yearMin: '2018',
    yearMax: '2020',
    lengthMax: '40',
    multiFacetedMakeModel: '["boston-whaler",["conquest-345"]]|["bay$sea"]',
    multiFacetedBoatTypeClass: '["power",["power-sportfish"]]|["sail"]',
  };
  for (const [name, value] of Object.entries(filters)) dispatch(selectOption(name, value));
  // These conditions have no place in the query string; they are expected unchanged in the body of
  // the request.
  dispatch(
    setBodyParams({
      specifications: { 'dimensions.beam.value': { gt: 10 }, 'dimensions.beam.unit': 'ft' },
      safety: { seatingCapacity: { gt: 8 } },
      features: { 'predefined.electronics.code': ['gps-chartplotter'] },
    }),
  );
  const { records, fields, sent } = await runSearch();
  expect(records.map(({ id }) => id)).toEqual([1012]);
  // The whole list is compared, so a field too many fails as surely as a missing one. Sorting
  // makes the order in the query irrelevant, and the key is matched by its name alone.
  expect(fields.sort()).toEqual([
    expect.stringContaining('apikey='),
    'condition=used',
    'currency=USD',
    'distance=50mi',
    'draft=0-4',
    'enablePremiumPlacement=false',
    'engine=outboard',
    'engineOneHours=0-600',
    'fuelType=gasoline',
    'hullMaterial=fiberglass-composite,fiberglass-reinforced',
    'hullShape=deep-v',
    'hullWarranty=true',
    'length=-40',
    'multiFacetedBoatTypeClass=["power",["power-sportfish"]]|["sail"]',
    'multiFacetedMakeModel=["boston-whaler",["conquest-345"]]|["bay$sea"]',
    'numberOfEngines=2',
    'page=1',
    'pageSize=10',
    'price=300000-',
    'sellerType=dealer',
    'sort=recommended-desc',
    'sponsoredSize=3',
    'uom=ft',
    'useMultiFacetedFacets=true',
    'year=2018-2020',
    'zip=98101',
  ]);
  // `cabins` is the one filter from the list above that travels in the body: "2" becomes a range
  // with 2 at both ends, under `accommodation`.
  expect(sent?.body).toEqual({
    specifications: { 'dimensions.beam.value': { gt: 10 }, 'dimensions.beam.unit': 'ft' },
    safety: { seatingCapacity: { gt: 8 } },
    features: { 'predefined.electronics.code': ['gps-chartplotter'] },
    accommodation: { cabins: { gt: 2, lt: 2 } },
  });
});

// The same boat is sought in two ways: by plain make and model, and by a segment built from the
// cleaned names. Both must survive the encoding of the query string.
it.each([
  { make: 'Bay & Sea', model: '18" Skiff' },
  {
    multiFacetedMakeModel: buildMakeModelSegment(cleanStringForSearch('Bay & Sea'), [
      cleanStringForSearch('18" Skiff'),
    ]),
  },
])('finds names that hold "&" and a quote: %j', async (query) => {
  dispatch(setQuery(query));
  expect((await runSearch()).records.map(({ id }) => id)).toEqual([1011]);
});

it('runs the search of a web link', async () => {
  // The link is generated and parsed again, so the test covers both directions of the path.
  const path = webSearchPath.generate({ multiFacetedMakeModel: '["sea-ray"]', condition: 'used' });
  dispatch(beginWebSearch(webSearchPath.parse(path) ?? {}));
  const { records, fields } = await runSearch();
  expect(records.length).toBeGreaterThan(0);
  // The set folds equal makes into one, so a single boat of another make would fail this.
  expect(new Set(records.map(({ make }) => make))).toEqual(new Set(['Sea Ray']));
  // The link named only a make and a condition, yet the unit and the currency must still reach the
  // server.
  expect(fields).toEqual(expect.arrayContaining(['uom=ft', 'currency=USD']));
});
