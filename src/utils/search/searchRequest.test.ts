/*
 * Drives search state through the steps that turn it into a request and compares each result with
 * literal fields, bodies or query strings. The local `query` helper calls `makeQuery` with
 * imperial units, a fixed position and current-location search switched off, so a table row lists
 * just the fields it is about. Later tests enter further along, at `buildSearchQuery`, the payload
 * builder or the serializer. The default search runs through the whole chain.
 */
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from './searchFields';
import { Systems } from '@/constants/units';
import {
  buildSearchQuery,
  buildSearchRequestOptions,
  buildSearchRequestPayload,
  makeQuery,
  parseCabinsRange,
  searchRequestParamsSerializer,
} from './searchRequest';

const miami = { lat: 25.76, long: -80.19, enabled: true, available: true };
const query = (
  queryParams: SearchQueryParams,
  others: Partial<Parameters<typeof makeQuery>[0]> = {},
) =>
  makeQuery({
    search: { queryParams, useCurrentLocation: false },
    settings: Systems.Imperial,
    location: miami,
    ...others,
  });

/**
 * `makeQuery` adds both fields even to an empty search, so the expected objects spread them in.
 */
const UNITS = { uom: 'ft', currency: 'USD' };

// One test fakes the clock; without this reset its frozen date would carry over into the tests
// after it.
afterEach(() => jest.useRealTimers());

it('writes the default search', () => {
  const options = buildSearchRequestOptions(buildSearchQuery(query(DEFAULT_SEARCH_PARAMS)));
  expect(options.body).toEqual({});
  // Comparing a list checks the order too: fixed fields first, then those of the search, then the
  // units.
  expect(options.requestConfig.paramsSerializer(options.requestConfig.params).split('&')).toEqual([
    'enablePremiumPlacement=false',
    'pageSize=10',
    'sponsoredSize=3',
    'distance=200mi',
    'sort=recommended-desc',
    'page=1',
    'useMultiFacetedFacets=true',
    'uom=ft',
    'currency=USD',
  ]);
});

// A range with one open end keeps its hyphen, so a maximum of 40 gives `-40` and a minimum of 2000
// gives `2000-`. Empty strings, `-` and false are left out. A zip drops state, country and
// coordinates, while the city stays until `buildSearchQuery` removes it.
it.each<[SearchQueryParams, object]>([
  [
    { priceMin: '', priceMax: '40', yearMin: '2000', lengthMin: '20', lengthMax: '40' },
    { price: '-40', year: '2000-', length: '20-40' },
  ],
  [{ priceMin: '', priceMax: '' }, {}],
  [{ make: '-', useMultiFacetedFacets: false, nfs: '' }, {}],
  [
    { make: 'a&b&c', multiFacetedMakeModel: '["l$m"]' },
    { make: 'a%26b%26c', multiFacetedMakeModel: '["l$m"]' },
  ],
  [{ hullMaterial: 'Fiberglass/Composite' }, { hullMaterial: 'fiberglass-composite' }],
  [{ engineOneHours: '10100', draft: '0' }, {}],
  [
    { engineOneHours: '500', draft: '3' },
    { engineOneHours: '0-500', draft: '0-3' },
  ],
  [{ engineOneHours: '100-500', draft: 'deep' }, { engineOneHours: '100-500' }],
  [
    { city: 'Miami', state: 'FL' },
    { city: 'Miami', state: 'FL' },
  ],
  [
    { zip: '33101', city: 'Miami', state: 'FL', country: 'US', lat: '27', lon: '-80' },
    { zip: '33101', city: 'Miami' },
  ],
  [
    { lat: '27', lon: '-80' },
    { lat: '27', lon: '-80' },
  ],
])('maps %j', (params, fields) => {
  expect(query(params)).toEqual({ ...fields, ...UNITS });
});

it('sends the day 30 days back for the price-drop filter', () => {
  // Months count from 0, so this is 31 March at 00:30 local time. Where clocks went forward
  // earlier that month, going back 30 times 24 hours would land on 29 February at 23:30, and a UTC
  // date could differ as well.
  jest.useFakeTimers({ now: new Date(2024, 2, 31, 0, 30) });
  expect(query({ priceRevisedSince: 'yes' }).priceRevisedSince).toBe('2024-03-01');
});

// Each failing row breaks one of the three conditions in `hasPosition`; an empty latitude counts
// as no position even when access is granted.
it.each([
  ['on', miami, { lat: '25.76', lon: '-80.19' }],
  ['on but not enabled', { ...miami, enabled: false }, {}],
  ['on but not available', { ...miami, available: false }, {}],
  ['just granted', { ...miami, lat: '', long: '' }, {}],
])('position: %s', (_name, location, fields) => {
  const search = { queryParams: {}, useCurrentLocation: true };
  expect(query({}, { search, location })).toEqual({ ...UNITS, ...fields });
});

const STORED = { lat: '27.2', lon: '-80.25' };

// Device coordinates are spread last and so replace stored ones. A zip keeps out both pairs.
it.each<[string, typeof miami, SearchQueryParams, object]>([
  ['a search around the user follows the device', miami, STORED, { lat: '25.76', lon: '-80.19' }],
  ['a zip stays where it is', miami, { ...STORED, zip: '33101' }, { zip: '33101' }],
  ['without a position the stored one stays', { ...miami, available: false }, STORED, STORED],
])('%s', (_name, location, queryParams, fields) => {
  const search = { queryParams, useCurrentLocation: true };
  expect(query({}, { search, location })).toEqual({ ...UNITS, ...fields });
});

// The fixed fields are spread first, so the caller's 25 replaces the fixed page size and stays a
// number.
it('completes the query: own page size wins, no city, hull slugs', () => {
  expect(
    buildSearchQuery({ pageSize: 25, city: 'Miami', state: 'FL', hullShape: 'Deep V' }),
  ).toEqual({
    enablePremiumPlacement: 'false',
    pageSize: 25,
    sponsoredSize: '3',
    state: 'FL',
    hullShape: 'deep-v',
  });
});

// A single count is both bounds, and reversed bounds are swapped. An upper bound of 0 gives no
// range, and neither does a number, as only text is parsed.
it.each([
  ['1', { gt: 1, lt: 1 }],
  ['4-999', { gt: 4, lt: 999 }],
  [' 3 - 2 ', { gt: 2, lt: 3 }],
  ['0', undefined],
  ['1-2-3', undefined],
  ['many', undefined],
  [2, undefined],
])('cabins %j', (cabins, range) => {
  expect(parseCabinsRange(cabins)).toEqual(range);
  // A parsed range moves from the parameters to the body; any other value stays a parameter.
  expect(buildSearchRequestPayload({ cabins })).toEqual(
    range
      ? { params: {}, body: { accommodation: { cabins: range } } }
      : { params: { cabins }, body: {} },
  );
});

it('keeps grouped body parameters whole, nests flat ones, and changes neither', () => {
  const bodyParams = {
    specifications: { 'dimensions.beam.value': { gt: 8 } },
    'specifications.dimensions.draft': 2,
    accommodation: { berths: 4 },
  };
  // The text taken beforehand shows a change at any depth, which matters because the builder
  // merges into nested records.
  const before = JSON.stringify(bodyParams);
  expect(buildSearchRequestPayload({ bodyParams, cabins: '2', sort: 'a' })).toEqual({
    params: { sort: 'a' },
    body: {
      specifications: { 'dimensions.beam.value': { gt: 8 }, dimensions: { draft: 2 } },
      accommodation: { berths: 4, cabins: { gt: 2, lt: 2 } },
    },
  });
  expect(JSON.stringify(bodyParams)).toBe(before);
});

it('lets no body parameter reach the prototype of all records', () => {
  // The key splits into `__proto__` and `polluted`. Since `setAtPath` reads own keys and writes
  // into new records, the shared prototype gains nothing.
  buildSearchRequestPayload({ bodyParams: JSON.parse('{"__proto__.polluted":1}') });
  expect({}).not.toHaveProperty('polluted');
});

// A ready `%26` stays, but a `%` without two hex digits becomes `%25`. An equals sign is escaped
// in names, not in values.
it.each([
  [{ make: '["l%26m",["a+b"]]|["x-y"]' }, 'make=["l%26m",["a+b"]]|["x-y"]'],
  [{ zip: '1&page=2#x' }, 'zip=1%26page=2%23x'],
  [{ city: 'Key\n West', off: '100%', 'a=b': 1 }, 'city=Key%0A%20West&off=100%25&a%3Db=1'],
  [{ apikey: undefined, page: 1, on: true }, 'page=1&on=true'],
])('serializes %j', (params, text) => {
  expect(searchRequestParamsSerializer(params)).toBe(text);
});
