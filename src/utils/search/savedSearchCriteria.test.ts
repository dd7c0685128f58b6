/*
 * Checks how a saved search, kept as a query path with optional body parameters, is turned into
 * readable text. The path is first listed as key and value entries, which are then written either
 * as bare values or with labels. Single labels and values are checked on their own as well.
 */
import {
  generateSavedSearchLabel,
  listSavedSearchEntries,
  resolveSavedSearchEntry,
  stringifySavedSearchEntries,
} from './savedSearchCriteria';
import { getSavedSearchLabel } from './savedSearchLabels';

/**
 * "power-bass" is left out of this list, though a case below chooses it and still expects the name
 * "Bass".
 */
const CLASSES = [
  { value: 'power-center', name: 'Center Console', heading: 'Power Boats' },
  { value: 'sail-sloop', name: 'Sloop', heading: 'Sailboats' },
];
const entriesOf = (path: string, bodyParams?: Record<string, unknown>) =>
  listSavedSearchEntries({ path, bodyParams }, CLASSES);
/**
 * Builds the path as a search stores it: each segment as JSON, joined by "|", then percent-encoded
 * as one query value.
 */
const pathOf = (key: string, segments: unknown[]) =>
  `${key}=${encodeURIComponent(segments.map((segment) => JSON.stringify(segment)).join('|'))}`;

// A type is named only when none of its classes is chosen, and "all" reads as nothing because it
// narrows nothing.
test.each([
  ['multiFacetedBoatTypeClass', [['power']], 'Power'],
  ['multiFacetedBoatTypeClass', [['power', ['power-center']]], 'Center Console'],
  [
    'multiFacetedBoatTypeClass',
    [['power', ['power-center', 'power-bass']], ['sail']],
    'Sail, Bass, Center Console',
  ],
  ['multiFacetedBoatTypeClass', [['all']], ''],
  ['multiFacetedMakeModel', [['sea-ray']], 'Sea Ray'],
  [
    'multiFacetedMakeModel',
    [['sea-ray', ['sundancer-320', 'slx']], ['grady--white']],
    'Sea Ray - Sundancer 320, Slx, Grady-White',
  ],
  ['multiFacetedMakeModel', [['all']], ''],
])('%s %j reads "%s"', (key, segments, names) => {
  expect(stringifySavedSearchEntries(entriesOf(pathOf(key, segments)))).toBe(names);
});

// The distance shows only beside a zip. Without one the state alone is named, and a city by itself
// gives no text.
test.each([
  ['distance=200&zip=33101&city=Miami&state=FL', '200mi from Miami'],
  ['distance=200&zip=33040&city=key west', '200mi from Key West'],
  ['distance=200&city=Miami&state=FL', 'FL'],
  ['distance=200&state=new-york', 'New York'],
  ['distance=200&city=Miami', ''],
])('"%s" is named after what is searched: "%s"', (path, place) => {
  expect(stringifySavedSearchEntries(entriesOf(path))).toBe(place);
});

// The last two keys have no label; "constructor" makes sure that a property which every object
// inherits is not taken for one.
test.each([
  ['multiFacetedMakeModel', 'Make/Model'],
  ['hullShape', 'Hull Type'],
  ['hullType', 'Hull Shape'],
  ['numberOfEngines', 'Engines'],
  ['engineCount', 'Numberofengines'],
  ['engineMake', 'Engines Normalizedmake'],
  ['fuelCapacity', 'Fuel Capacity'],
  ['fuelQuantity', 'Fuel'],
  ['exteriorEquipment', 'Outside equipment extras'],
  ['features.predefined.sails.code', 'Sails'],
  ['safety.seatingCapacity', 'Passengers'],
  ['foo', ''],
  ['constructor', ''],
])('%s is labelled "%s"', (key, label) => expect(getSavedSearchLabel(key)).toBe(label));

test('values read as words', () => {
  expect(resolveSavedSearchEntry('electronics', 'gps-chartplotter, vhf')?.value).toBe(
    'GPS Chartplotter, VHF',
  );
  // Only "true" has a wording of its own for the warranty; "false" passes through as text.
  expect(resolveSavedSearchEntry('hullWarranty', 'true')?.value).toBe('Warranty Included');
  expect(resolveSavedSearchEntry('hullWarranty', 'false')?.value).toBe('false');
  expect(resolveSavedSearchEntry('sellerType', 'owner')?.value).toBe('Private');
  // An object has no text form here, and an entry without text resolves to nothing.
  expect(resolveSavedSearchEntry('make', { a: 1 })).toBeUndefined();
});

test('a search reads like its chips, in the units that it was saved with', () => {
  // The entries come out in reading order, not in that of the path, and `uom=m` turns the draft
  // into metres and the distance below into kilometres.
  const entries = entriesOf('draft=0-6&engineOneHours=0-500&numberOfEngines=other&uom=m');
  expect(generateSavedSearchLabel(entries)).toBe(
    'Engines : 4+ Engines / Engine Hours : < 500h / Draft : Under 6m',
  );
  // Without labels, the values keep the "Engine Hours: " and "Draft: " that they begin with; the
  // labelled form above cuts these off so that they do not appear twice.
  expect(stringifySavedSearchEntries(entries)).toBe(
    '4+ Engines, Engine Hours: < 500h, Draft: Under 6m',
  );
  expect(entriesOf('distance=50&zip=33101&uom=m')).toEqual([['LOCATION', '50km from 33101']]);
});

test('a saved search reads as one line, around the place where it will be run', () => {
  // The zip takes precedence over the position given by `lat` and `lon`, which is named "Current
  // Location" only when it stands alone, as further below.
  const entries = entriesOf('condition=used&distance=200&lat=1&lon=2&zip=33101&foo=bar', {
    safety: { seatingCapacity: { gt: 4 } },
  });
  expect(generateSavedSearchLabel(entries)).toBe(
    'Location : 200mi from 33101 / Condition : Used / FOO : bar / ' +
      'Passengers : more than 4 passengers',
  );
  // "foo" has no label, so it is left out here, while the labelled line shows its key in capitals.
  expect(stringifySavedSearchEntries(entries)).toBe(
    '200mi from 33101, Used, more than 4 passengers',
  );
  expect(entriesOf('distance=50&lat=1&lon=2')).toEqual([
    ['LOCATION', '50mi from Current Location'],
  ]);
  // An empty path ends the listing before the body parameters are read.
  expect(entriesOf('', { safety: { seatingCapacity: { gt: 4 } } })).toEqual([]);
});
