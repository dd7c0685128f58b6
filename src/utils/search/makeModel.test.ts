/*
 * Checks the slugs of makes and models and the text that holds several choices, in which JSON
 * arrays are joined by "|". The cases cover writing, tolerant reading, listing without duplicates,
 * and rewriting a whole choice.
 */
import {
  buildMakeModelSegment,
  cleanStringForSearch,
  getMakesFromMultiFacetedMakeModel,
  getModelsFromMultiFacetedMakeModel,
  hasModelsInMultiFacetedMakeModel,
  nameOfSlug,
  normalizeMakeModelValue,
  parseMultiFacetedMakeModel,
  stripModelsFromMultiFacetedMakeModel,
} from './makeModel';

// A hyphen inside a name is doubled because a single one stands for a blank. Hyphens at the edge
// of a word stay single, so "- Open -" gets its pairs from a hyphen next to a replaced blank.
it.each([
  ['Boston Whaler', 'boston-whaler'],
  ['Grady-White', 'grady--white'],
  ['A-B-C 2-3', 'a--b--c-2--3'],
  ['Bay & Sea', 'bay$sea'],
  ['- Open -', '--open--'],
])('slug of %s', (name, slug) => {
  expect(cleanStringForSearch(name)).toBe(slug);
});

// Only a letter at the start or after a blank or hyphen is raised, so the "x" of "242x" stays
// small.
it.each([
  ['sea-ray', 'Sea Ray'],
  ['grady--white', 'Grady-White'],
  ['bay$sea', 'Bay & Sea'],
  ['242x', '242x'],
  ['örn-élan', 'Örn Élan'],
])('%s reads %s', (slug, name) => {
  expect(nameOfSlug(slug)).toBe(name);
});

it.each([
  ['sea-ray', undefined, '["sea-ray"]'],
  ['sea-ray', [], '["sea-ray"]'],
  ['sea-ray', ['spx-190', 'slx'], '["sea-ray",["spx-190","slx"]]'],
  ['', ['slx'], ''],
])('segment of %s with %j', (make, models, segment) => {
  expect(buildMakeModelSegment(make, models)).toBe(segment);
});

it('keeps names with quotes and backslashes readable', () => {
  const text = buildMakeModelSegment('5"-boat', ['a\\b']);
  expect(parseMultiFacetedMakeModel(text)).toEqual([{ make: '5"-boat', models: ['a\\b'] }]);
});

it('reads what can be read and skips the rest', () => {
  // Null models are dropped and numbers become text. A make that is no string loses its whole
  // entry, but models that are no list cost only the models.
  const text = '["scout",["195",null,320]]|["broken|[7,["x"]]|{}||["cobalt","r8"]|["",[]]';
  expect(parseMultiFacetedMakeModel(text)).toEqual([
    { make: 'scout', models: ['195', '320'] },
    { make: 'cobalt', models: [] },
  ]);
});

it('lists makes and models once each', () => {
  // The entry without a make still counts for its model "d", yet adds nothing to the makes.
  const text = '["scout",["a","b"]]|["cobalt",["b"]]|["scout",["c"]]|["",["d"]]';
  expect(getMakesFromMultiFacetedMakeModel(text)).toEqual(['scout', 'cobalt']);
  expect(getModelsFromMultiFacetedMakeModel(text)).toEqual(['a', 'b', 'c', 'd']);
  expect(hasModelsInMultiFacetedMakeModel(text)).toBe(true);
  expect(hasModelsInMultiFacetedMakeModel('["scout"]')).toBe(false);
});

it('rewrites names as slugs, and drops models', () => {
  // The last entry has no make, so it is written as empty text and falls out of the result.
  const text = '["Sea Ray",["Sundancer 320"]]|["Grady-White"]|["",["x"]]';
  expect(normalizeMakeModelValue(text)).toBe('["sea-ray",["sundancer-320"]]|["grady--white"]');
  expect(stripModelsFromMultiFacetedMakeModel(text)).toBe('["Sea Ray"]|["Grady-White"]');
  // Slugs must pass unchanged; a second conversion would double the hyphens of "grady--white"
  // again.
  expect(normalizeMakeModelValue('["boston-whaler"]|["grady--white"]')).toBe(
    '["boston-whaler"]|["grady--white"]',
  );
  expect(normalizeMakeModelValue('')).toBe('');
});
