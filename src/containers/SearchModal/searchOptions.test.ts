/*
 * Checks which filters a picked row of the search modal turns into. Class facets become whole-type
 * rows, one row is found by its title, and its query is compared as JSON text.
 */
import { buildHomeSearchQuery, createWholeTypeOptions } from './searchOptions';

const facet = (value: string) => ({ value, name: value, heading: '' });
/**
 * A title that no row has would make buildHomeSearchQuery throw on undefined, so a misspelt title
 * fails the test.
 */
const filtersOf = (title: string, classes: string[]) =>
  buildHomeSearchQuery(
    createWholeTypeOptions(classes.map(facet)).find((option) => option.title === title)!,
  ).multiFacetedBoatTypeClass;

// The prefix keeps sail-racer out of All Power. Without classes the whole type is searched, while
// All PWCs has its class even then.
test.each([
  [
    'All Power',
    ['power-center', 'sail-racer', 'power-bass'],
    '["power",["power-center","power-bass"]]',
  ],
  ['All Power', [], '["power"]'],
  ['All Sailboats', [], '["sail"]'],
  ['All PWCs', [], '["power",["power-pwc"]]'],
])('%s among %j searches %s', (title, classes, filters) => {
  expect(filtersOf(title, classes)).toBe(filters);
});

// The type filter is an empty text and not a missing key, so that it overwrites an earlier one
// when merged.
test('a make leaves no type behind', () => {
  expect(buildHomeSearchQuery({ type: 'make', title: 'Sea Ray' })).toEqual({
    multiFacetedMakeModel: '["sea-ray"]',
    multiFacetedBoatTypeClass: '',
  });
});
