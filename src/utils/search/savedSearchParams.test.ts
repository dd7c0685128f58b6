/*
 * Pins down the two forms in which a search is saved, the sorted query string and the typed copy,
 * and the search derived from a listing. The tables pair each input with its whole expected
 * result, except for the listing, where three fields are compared.
 */
import { buildQueryFromBoat, buildSavedSearchParams, parseSearch } from './savedSearchParams';

// An empty text keeps its "=", null leaves the bare name and undefined leaves nothing. An array
// repeats its key, and marks such as quotes, brackets and "!" are percent-encoded.
it.each([
  [{ zip: '33101', distance: '1,050 mi', class: '' }, 'class=&distance=1050&zip=33101'],
  [
    { page: 1, useMultiFacetedFacets: true, nfs: null, make: undefined },
    'nfs&page=1&useMultiFacetedFacets=true',
  ],
  [
    { b: ["it's (a) *", '!'], a: '["sail"]|["x"]' },
    'a=%5B%22sail%22%5D%7C%5B%22x%22%5D&b=it%27s%20%28a%29%20%2A&b=%21',
  ],
])('writes %j as a query string', (search, text) => {
  expect(parseSearch({ name: 'Bay boats', search })).toEqual({ name: 'Bay boats', search: text });
});

// The second row ends up empty: a list with nothing but a select-all mark and a flag of "false"
// both drop their key.
it.each([
  [
    { page: 3, zip: '', distance: '200', lat: '25.76', sort: 'a', useMultiFacetedFacets: true },
    { distance: '200mi', lat: 25.76, sort: 'a', useMultiFacetedFacets: true },
  ],
  [{ multiFacetedBoatTypeClass: '["all",["all"]]', useMultiFacetedFacets: 'false' }, {}],
  [
    {
      multiFacetedBoatTypeClass: '["all",["all"]]|["sail"]',
      multiFacetedMakeModel: '["scout",["195"]]',
      useMultiFacetedFacets: 'true',
    },
    {
      multiFacetedBoatTypeClass: [['sail']],
      multiFacetedMakeModel: [['scout', ['195']]],
      useMultiFacetedFacets: true,
    },
  ],
])('types %j', (search, params) => {
  expect(buildSavedSearchParams(search, {}, 'mi')).toEqual(params);
});

// Without a unit the distance stays bare digits, and a segment that is not valid JSON throws
// instead of being skipped.
it('carries body parameters, and fails on a broken segment', () => {
  const bodyParams = { safety: { seatingCapacity: { gt: 4 } } };
  expect(buildSavedSearchParams({ distance: '5' }, bodyParams)).toEqual({
    distance: '5',
    bodyParams,
  });
  expect(() => buildSavedSearchParams({ multiFacetedMakeModel: '["a' })).toThrow();
});

// A listing without class and make must give empty texts for both lists, not missing fields.
it.each([
  [{ class: 'power-center', make: 'Sea Ray' }, '["sea-ray"]', '["power",["power-center"]]'],
  [{}, '', ''],
])('searches for boats like %j', (boat, multiFacetedMakeModel, multiFacetedBoatTypeClass) => {
  const search = { multiFacetedMakeModel, multiFacetedBoatTypeClass, distance: '200' };
  expect(buildQueryFromBoat(boat)).toMatchObject(search);
});
