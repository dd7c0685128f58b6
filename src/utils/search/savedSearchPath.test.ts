/*
 * Checks how the stored query string of a saved search is read back, both into query fields and
 * into the grouped filters of the request body. Paths with current names, older names, repeated
 * keys and malformed parts go through the same functions. Where a test uses a partial match, the
 * defaults around the named fields are not compared.
 */
import { DEFAULT_SEARCH_PARAMS } from './searchFields';

import {
  mapSavedSearchPathToBodyParams,
  mapSavedSearchPathToQuery,
  parseSavedSearchPath,
} from './savedSearchPath';

// An empty path gives the plain defaults, so the expected results below need to name just what
// differs from them.
test('a path becomes a search that can be run, whatever it holds', () => {
  expect(mapSavedSearchPathToQuery('')).toEqual(DEFAULT_SEARCH_PARAMS);

  const query = mapSavedSearchPathToQuery(
    'price=10000-&year=-2019&hullMaterial=fiberglass&hullShape=deep-v&sort=best-match' +
      '&sellerType=private&specifications.dimensions.beam.value=12&dealerName=A+%26+B',
  );
  // The whole result is compared, which also shows what is absent: the unlisted sort and seller
  // fall back to their defaults, and the beam, a grouped filter, is not among the query fields.
  // The open ranges "10000-" and "-2019" set one bound each.
  expect(query).toEqual({
    ...DEFAULT_SEARCH_PARAMS,
    priceMin: '10000',
    yearMax: '2019',
    hullMaterial: 'Fiberglass/Composite,Fiberglass/Reinforced',
    hullShape: 'Deep V',
    dealerName: 'A & B',
  });
  expect(mapSavedSearchPathToQuery('sort=saved-desc&sellerType=owner')).toMatchObject({
    sort: 'saved-desc',
    sellerType: 'owner',
  });
});

// A lower draft limit of 0 or 1 is read as no lower limit, while 2 is kept as "2-6". A range
// without an upper end, "500-", stays as it is.
test.each([
  ['draft=0-6', { draft: '6' }],
  ['draft=1-6', { draft: '6' }],
  ['draft=2-6&engineOneHours=0-500', { draft: '2-6', engineOneHours: '500' }],
  ['engineOneHours=500-', { engineOneHours: '500-' }],
  ['city=Miami&state=FL', { city: 'Miami', state: 'FL' }],
])('%s comes back as it was set', (path, fields) => {
  expect(mapSavedSearchPathToQuery(path)).toMatchObject(fields);
});

test('a broken or hostile path is read as far as it can be', () => {
  const path = 'make=100%&__proto__=x&constructor=y&price=1-2&price=3-4&features.__proto__=z';
  // A lone "%" is kept as text, and the two names that every object inherits are skipped.
  // "features.__proto__" survives here because the full name is not a built-in one.
  expect(parseSavedSearchPath(path)).toEqual({
    make: '100%',
    price: ['1-2', '3-4'],
    'features.__proto__': 'z',
  });
  expect(() => mapSavedSearchPathToQuery(path)).not.toThrow();
  // The body reader tests the name again after cutting off "features.", so "__proto__" is dropped
  // at this point; "make" and "price" belong to no group.
  expect(mapSavedSearchPathToBodyParams(path)).toEqual({});
});

// "safety." has no name after its group and "features.x" has no value, so both are skipped. The
// seating capacity "4" is no range and stays text, while the beam limit becomes a number and gets
// feet as its unit.
test('grouped filters of older paths move into the body', () => {
  const path =
    'features.predefined.electronics.code=gps-chartplotter%2C%20vhf&beamMin=10' +
    '&safety.seatingCapacity=4&safety.=1&features.x=';
  expect(mapSavedSearchPathToBodyParams(path)).toEqual({
    features: { 'predefined.electronics.code': ['gps-chartplotter', 'vhf'] },
    specifications: { 'dimensions.beam.value': { gt: 10 }, 'dimensions.beam.unit': 'ft' },
    safety: { seatingCapacity: '4' },
  });
  // A beam limit of 0 counts like an empty one, so no `specifications` group is made.
  expect(mapSavedSearchPathToBodyParams('beamMin=0&beamMax=')).toEqual({});
});

// Each row gives older names or spellings and the current fields they must become. The separate
// make, model, type and class move into the two list fields and are left empty.
test.each([
  [
    'makesModels=["sea-ray"]&years=2010-',
    { multiFacetedMakeModel: '["sea-ray"]', yearMin: '2010' },
  ],
  ['makeModel=Sea Ray,Cobalt', { multiFacetedMakeModel: '["sea-ray"]|["cobalt"]' }],
  [
    'typesClasses=power-center,sail',
    { multiFacetedBoatTypeClass: '["power",["power-center"]]|["sail"]' },
  ],
  [
    'lengths=20-40&hullMaterials=wood&US_state=FL',
    { lengthMin: '20', lengthMax: '40', hullMaterial: 'Wood', state: 'FL' },
  ],
  [
    'engineTypes=outboard&engineCount=2&hullType=deep-v',
    { engine: 'outboard', numberOfEngines: '2', hullShape: 'Deep V' },
  ],
  ['keywords=teak&cabins=2', { keywords: 'teak', cabins: '2' }],
  [
    'make=Sea Ray&model=Sundancer 320&type=power&class=cruiser',
    {
      multiFacetedMakeModel: '["sea-ray",["sundancer-320"]]',
      multiFacetedBoatTypeClass: '["power",["power-cruiser"]]',
      ...{ make: '', model: '', type: '', class: '' },
    },
  ],
  [
    'condition=Used&fuelType=ALL&sellerType=Owner',
    { condition: 'used', fuelType: '', sellerType: 'owner' },
  ],
])('the older names of %s are read', (path, fields) => {
  expect(mapSavedSearchPathToQuery(path)).toMatchObject(fields);
});

// Values under an older and a current name meet in one field, joined in the order of the path.
// Duplicates and empty entries drop out: "scout,cobalt" followed by "scout" gives two entries.
test.each([
  ['makesModels=["sea-ray"]&makesModels=Cobalt', 'multiFacetedMakeModel', '["sea-ray"]|["cobalt"]'],
  ['makesModels=scout,cobalt&makesModels=scout', 'multiFacetedMakeModel', '["scout"]|["cobalt"]'],
  ['multiFacetedMakeModel=&makesModels=["scout"]', 'multiFacetedMakeModel', '["scout"]'],
  [
    'typesClasses=sail&multiFacetedBoatTypeClass=["power",["power-center"]]',
    'multiFacetedBoatTypeClass',
    '["sail"]|["power",["power-center"]]',
  ],
])('the repeated values of %s are one list', (path, field, list) => {
  expect(mapSavedSearchPathToQuery(path)[field]).toBe(list);
});

// A beam given as one range goes through the general range reader, so it has no unit beside it,
// unlike one given by `beamMin`.
test('older names of grouped filters move into the body', () => {
  expect(
    mapSavedSearchPathToBodyParams('seatingCapacity=4-12&electronics=gps,vhf&beam=8-'),
  ).toEqual({
    safety: { seatingCapacity: { gt: 4, lt: 12 } },
    features: { 'predefined.electronics.code': ['gps', 'vhf'] },
    specifications: { 'dimensions.beam.value': { gt: 8 } },
  });
});
