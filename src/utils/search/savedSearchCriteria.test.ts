import {
  formatSavedSearchQuery,
  generateSavedSearchLabel,
  resolveSavedSearchEntry,
  stringifySavedSearchEntries,
} from './savedSearchCriteria';
import { getSavedSearchLabel } from './savedSearchLabels';

const entriesOf = (path: string, bodyParams?: Record<string, unknown>) =>
  formatSavedSearchQuery(path, 'mi', undefined, bodyParams)[1];
const pathOf = (key: string, segments: unknown[]) =>
  `${key}=${encodeURIComponent(segments.map((segment) => JSON.stringify(segment)).join('|'))}`;

test.each([
  [[['power']], 'Power'],
  [[['power', ['power-center']]], 'Power, 1 Type selected'],
  [[['power', ['power-center', 'power-bass']]], 'Power, Multiple Types Selected'],
  [[['power'], ['sail']], 'Multiple Classes Selected'],
  [[['power', ['power-center']], ['sail']], 'Multiple Classes Selected, Power-center'],
  [
    [
      ['power', ['power-center']],
      ['sail', ['sail-racer']],
    ],
    'Multiple Classes Selected, Multiple Types Selected',
  ],
  [[['all']], ''],
])('types %j read "%s"', (segments, summary) => {
  const path = pathOf('multiFacetedBoatTypeClass', segments);
  expect(stringifySavedSearchEntries(entriesOf(path))).toBe(summary);
});

test.each([
  [[['sea ray']], '1 Make selected'],
  [[['sea ray', []]], 'Sea ray'],
  [[['sea ray', ['sundancer']]], '1 Make selected, 1 Model selected'],
  [[['sea ray', ['sundancer', 'weekender']]], '1 Make selected, Multiple Models Selected'],
  [[['sea ray'], ['boston whaler']], 'Multiple Makes Selected'],
])('makes %j read "%s"', (segments, summary) => {
  const path = pathOf('multiFacetedMakeModel', segments);
  expect(stringifySavedSearchEntries(entriesOf(path))).toBe(summary);
});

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
  expect(resolveSavedSearchEntry('hullWarranty', 'true')?.value).toBe('Warranty Included');
  expect(resolveSavedSearchEntry('hullWarranty', 'false')?.value).toBe('false');
  expect(resolveSavedSearchEntry('sellerType', 'owner')?.value).toBe('Private');
  expect(resolveSavedSearchEntry('make', { a: 1 })).toBeUndefined();
});

test('a search reads like its chips, in the units that it was saved with', () => {
  const entries = entriesOf('draft=0-6&engineOneHours=0-500&numberOfEngines=other&uom=m');
  expect(generateSavedSearchLabel(entries)).toBe(
    'Engines : 4+ Engines / Engine Hours : < 500h / Draft : 6m',
  );
  expect(stringifySavedSearchEntries(entries)).toBe('4+ Engines, Engine Hours: < 500h, Draft: 6m');
  expect(entriesOf('distance=50&zip=33101&uom=m')).toEqual([['LOCATION', '50km from 33101']]);
});

test('a saved search reads as one line, around the place where it will be run', () => {
  const entries = entriesOf('condition=used&distance=200&lat=1&lon=2&zip=33101&foo=bar', {
    safety: { seatingCapacity: { gt: 4 } },
  });
  expect(generateSavedSearchLabel(entries)).toBe(
    'Location : 200mi from 33101 / Condition : Used / FOO : bar / ' +
      'Passengers : more than 4 passengers',
  );
  expect(stringifySavedSearchEntries(entries)).toBe(
    '200mi from 33101, Used, more than 4 passengers',
  );
  expect(entriesOf('distance=50&lat=1&lon=2')).toEqual([
    ['LOCATION', '50mi from Current Location'],
  ]);
  expect(entriesOf('', { safety: { seatingCapacity: { gt: 4 } } })).toEqual([]);
});
