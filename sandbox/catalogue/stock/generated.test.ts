/** @jest-environment node */
import { createCaller, idsOf } from '../../testing/catalogue.ts';
import { nameSlug } from '../search/slugs.ts';

const { search } = createCaller(2400);

const SEARCHES: Record<string, string>[] = [
  {},
  { zip: '33101', distance: '150mi' },
  { condition: 'used', price: '20000-90000', hullMaterial: 'aluminum' },
  { multiFacetedMakeModel: '["sea-ray"]|["yamaha"]', multiFacetedBoatTypeClass: '["power"]' },
];

test.each(SEARCHES)('each facet of %j divides what matches without its own filter', (query) => {
  const { facets } = search(query);
  // The change is spread last, so it replaces a filter the query already has on the same field.
  const count = (change: Record<string, string>) => search({ ...query, ...change }).search.count;
  const sum = (field: string, values: string[]) =>
    values.reduce((total, value) => {
      const matches = count({ [field]: value });
      // A facet must not offer a value that finds nothing.
      expect(matches).toBeGreaterThan(0);
      return total + matches;
    }, 0);

  // The text before the first dash is the head: "power-center" becomes ["power",["power-center"]],
  // the form readSegments takes. Empty values are skipped.
  const classes = facets.class.flatMap(({ value }) =>
    value ? `["${value.split('-')[0]}",["${value}"]]` : [],
  );
  const makes = facets.make.flatMap(({ value }) => (value ? `["${nameSlug(value)}"]` : []));
  const shapes = facets.hullShape.map(({ value }) => value);
  const materials = facets.hullMaterial.map(({ value }) => value);
  const sums = {
    multiFacetedBoatTypeClass: sum('multiFacetedBoatTypeClass', classes),
    multiFacetedMakeModel: sum('multiFacetedMakeModel', makes),
    hullShape: sum('hullShape', shapes),
    hullMaterial: sum('hullMaterial', materials),
  };
  // An empty text removes the field's own filter. The counts for its values must add up to that
  // total, so no boat may be missing from the facet or counted twice.
  for (const [field, total] of Object.entries(sums)) expect(total).toBe(count({ [field]: '' }));
});

// A boat on two pages would make the set of ids smaller than the count, as would one that is on no
// page.
test.each(['price-asc', 'year-desc', 'proximity-asc'])('pages by %s never overlap', (sort) => {
  const query = { sort, state: 'FL', pageSize: '50' };
  const { count } = search(query).search;
  const pages = Array.from({ length: Math.ceil(count / 50) }, (_, index) =>
    idsOf(search({ ...query, page: String(index + 1) }).search.records),
  );
  expect(new Set(pages.flat()).size).toBe(count);
});

// A second caller builds its stock anew, so equal answers show that generation depends on nothing
// but its fixed start.
test('the stock is the same at every start', () => {
  const query = { sort: 'price-desc', pageSize: '100' };
  expect(createCaller(2400).search(query)).toEqual(search(query));
});
