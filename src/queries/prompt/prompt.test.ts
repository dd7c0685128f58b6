/** @jest-environment ./jest/sandboxEnvironment.js */
import { testDoor } from '@/platform/testDoor';
import { store } from '@/store';
import { getLocationPermissionSuccess } from '@/store/slices/app/actions';

import { sandbox } from '../../../jest/sandbox';
import {
  applyPromptAnswer,
  fetchNLPSearch,
  mapNLPParamsToSearchParams,
  type NLPQueryParams,
} from '.';

// Runs before each test, so that the requests and recorded errors checked below belong to that
// test alone.
beforeEach(async () => {
  await sandbox.reset();
  testDoor.reset();
});

// A full range fills both bounds. A single year fills only the minimum, and "-30" only the
// maximum. With no answer at all, every bound must be an empty string, not undefined.
test.each([
  [{ price: '20000-50000', year: '2015', length: '-30' }, ['20000', '50000', '2015', '', '', '30']],
  [{}, ['', '', '', '', '', '']],
])('the ranges of %j', (params, bounds) => {
  const { priceMin, priceMax, yearMin, yearMax, lengthMin, lengthMax } =
    mapNLPParamsToSearchParams(params);
  expect([priceMin, priceMax, yearMin, yearMax, lengthMin, lengthMax]).toEqual(bounds);
});

// Shows how a range collapses per field: draft keeps the upper bound ("3-5" gives "5"), or the
// lower one when the range is open ("4-" gives "4"). Engine hours stay a range, are put in
// ascending order and are capped at 10000, so "200-20000" gives "200-10000".
test.each<[keyof NLPQueryParams, unknown, string]>([
  ['condition', 'all', ''],
  [
    'hullMaterial',
    ['fiberglass', 'ferro-cement'],
    'Fiberglass/Composite,Fiberglass/Reinforced,Ferro-cement',
  ],
  ['fuelType', ['diesel', 'gasoline'], 'diesel,gasoline'],
  ['sellerType', 'broker', ''],
  ['multiFacetedMakeModel', '["Sea Ray"]|[broken', '["sea-ray"]'],
  ['draft', '3-5', '5'],
  ['draft', '4-', '4'],
  ['draft', '-5', ''],
  ['cabins', '2-3', '3'],
  ['cabins', '6', '4-999'],
  ['condition', 'Used', 'used'],
  ['condition', 'All', ''],
  ['fuelType', 'Gasoline,Diesel', 'gasoline,diesel'],
  ['sellerType', 'Owner', 'owner'],
  ['cabins', '0', ''],
  ['engineOneHours', '0-500', '500'],
  ['engineOneHours', '500-', '500-'],
  ['engineOneHours', '2000-800', '800-2000'],
  ['engineOneHours', '200-20000', '200-10000'],
  ['engineOneHours', '0-0', ''],
  ['engineOneHours', '12000', ''],
])('%s %j becomes %j', (field, value, expected) => {
  // Matches only the field under test, because the mapper also returns the other prompt fields.
  expect(mapNLPParamsToSearchParams({ [field]: value })).toMatchObject({ [field]: expected });
});

// A leading "twin" or "single" sets the count unless a number is given: "twin-outboard" with 3
// gives "3". Six engines become "other", and "twin-diesel" stays whole without a count.
test.each([
  ['twin-outboard', undefined, 'outboard', '2'],
  ['twin-outboard', 3, 'outboard', '3'],
  ['single-inboard-outboard', undefined, 'inboard-outboard', '1'],
  ['inboard-outboard', '6', 'inboard-outboard', 'other'],
  ['Twin Outboard', undefined, 'outboard', '2'],
  ['Inboard/Outboard', undefined, 'inboard-outboard', ''],
  ['twin-diesel', undefined, 'twin-diesel', ''],
])('engine %s, %s of them', (engine, numberOfEngines, type, count) => {
  expect(mapNLPParamsToSearchParams({ engine, numberOfEngines })).toMatchObject({
    engine: type,
    numberOfEngines: count,
  });
});

const MIAMI = { city: 'Miami', state: 'FL', zip: '33101' };
/**
 * Spread beneath each expected place, so that a place field missing from the answer must end up
 * empty in the search.
 */
const NOWHERE = { city: '', state: '', zip: '', country: '' };

// The last row holds a complete place together with locationMode, and expects that place to be
// dropped before mapping. Without locationMode, applyPromptAnswer passes null for the current
// location; the "no place" row still expects true, and the rows with a place expect false.
test.each<[string, NLPQueryParams, object, boolean]>([
  ['a town', MIAMI, MIAMI, false],
  ['a town without a zip code', { city: ['Fort Myers'] }, { city: 'Fort Myers' }, false],
  ['a state', { US_state: 'FL' }, { state: 'FL' }, false],
  ['a country', { country: 'Canada' }, { country: 'Canada' }, false],
  ['no place', {}, {}, true],
  ['boats near the user', { ...MIAMI, country: 'US', locationMode: true }, {}, true],
])('a sentence that asks for %s searches there', (_what, queryParams, place, isNearUser) => {
  // The position has to be in the store before the answer is applied, because the rows describe a
  // user whose location is known.
  store.dispatch(getLocationPermissionSuccess({ lat: 25.77, long: -80.19 }));
  store.dispatch(applyPromptAnswer({ queryParams, prompt: 'a boat' }));
  expect(store.getState().search).toMatchObject({
    queryParams: { ...NOWHERE, ...place },
    useCurrentLocation: isNearUser,
  });
});

test('an answer becomes the current search', async () => {
  const prompt = 'wide boat near me';
  const { queryParams = {}, body } = await fetchNLPSearch({ prompt });
  store.dispatch(applyPromptAnswer({ queryParams, body, prompt }));
  expect(store.getState().search).toMatchObject({
    nlpAppliedFields: ['beam'],
    useCurrentLocation: true,
    bodyParams: { specifications: { 'dimensions.beam.value': { gt: 10 } } },
  });

  // A second answer without a body must replace the first one completely: the beam filter
  // disappears. "Miami" comes without a zip code, so only priceMax counts as applied.
  store.dispatch(
    applyPromptAnswer({
      queryParams: { price: '-50000', city: 'Miami' },
      prompt: 'under 50k in Miami',
    }),
  );
  expect(store.getState().search).toMatchObject({
    queryParams: { priceMax: '50000', page: 1 },
    nlpAppliedFields: ['priceMax'],
    useCurrentLocation: false,
    bodyParams: {},
  });
});

test('a blank prompt is never sent; a failure is recorded', async () => {
  await expect(fetchNLPSearch({ prompt: ' ' })).rejects.toThrow('Search prompt cannot be empty');
  expect(await sandbox.requests()).toEqual([]);
  await sandbox.rule({ path: '/quaymart-tpp/ai-provider/search/text', status: 500 });
  await expect(fetchNLPSearch({ prompt: 'a boat' })).rejects.toThrow('status code 500');
  // Exactly one report is expected, which also proves that the blank prompt above was rejected
  // without being recorded.
  const reports = testDoor.calls('firebase').filter(({ op }) => op === 'recordError');
  expect(reports.map(({ args }) => String(args[0]))).toEqual([
    'Error: NLP Search Error: Request failed with status code 500',
  ]);
});
