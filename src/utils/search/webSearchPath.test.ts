/*
 * Fixes the wording of search addresses from both sides. The first table needs generate and parse
 * to be exact inverses; the second only writes, because those searches lose or change something on
 * the way; the third only reads, malformed paths included.
 */
import { webSearchPath } from './webSearchPath';

// The first hyphen alone ends the name, so "price--50000" gives back "-50000". Page returns as a
// number and useMultiFacetedFacets as a boolean.
it.each([
  [
    { condition: 'used', multiFacetedMakeModel: '["sea-ray"]' },
    '/boats/condition-used/multiFacetedMakeModel-%5B%22sea-ray%22%5D/',
  ],
  [{ hullShape: 'deep-v,flat', price: '-50000' }, '/boats/hulltype-deep-v%2Cflat/price--50000/'],
  [{ page: 2, useMultiFacetedFacets: true }, '/boats/page-2/useMultiFacetedFacets-true/'],
  [{ city: 'St. Mary/100%' }, '/boats/city-St.%20Mary%2F100%25/'],
  [{}, '/boats-for-sale/'],
])('%j and %s are the same search', (search, path) => {
  expect(webSearchPath.generate(search)).toBe(path);
  expect(webSearchPath.parse(path)).toEqual(search);
});

it.each([
  [
    { yearMin: '2000', yearMax: '', priceMin: '', hullMaterial: 'Carbon/Fiber', zip: '' },
    '/boats/hullMaterial-carbon-fiber/year-2000-/',
  ],
  [
    { multiFacetedBoatTypeClass: { power: ['power-center'], sail: [] } },
    `/boats/multiFacetedBoatTypeClass-${encodeURIComponent('["power",["power-center"]]|["sail"]')}/`,
  ],
  [{ multiFacetedBoatTypeClass: {} }, '/boats-for-sale/'],
])('writes the app’s own form of %j', (search, path) => {
  expect(webSearchPath.generate(search)).toBe(path);
});

// A foreign root gives undefined, a bare "/boats/" an empty search. "zip" and "-x" have no name
// before a hyphen and are skipped.
it.each([
  ['/boat/some-listing-123/', undefined],
  ['', undefined],
  ['/boats/', {}],
  [
    '/boats/unknown-1/zip/-x/__proto__-y/priceMin-5/state-%E0%A4%A/',
    { price: '5-', state: '%E0%A4%A' },
  ],
])('reads %s', (path, search) => {
  expect(webSearchPath.parse(path)).toEqual(search);
});
