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

beforeEach(async () => {
  await sandbox.reset();
  testDoor.reset();
});

test.each([
  [{ price: '20000-50000', year: '2015', length: '-30' }, ['20000', '50000', '2015', '', '', '30']],
  [{}, ['', '', '', '', '', '']],
])('the ranges of %j', (params, bounds) => {
  const { priceMin, priceMax, yearMin, yearMax, lengthMin, lengthMax } =
    mapNLPParamsToSearchParams(params);
  expect([priceMin, priceMax, yearMin, yearMax, lengthMin, lengthMax]).toEqual(bounds);
});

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
  expect(mapNLPParamsToSearchParams({ [field]: value })).toMatchObject({ [field]: expected });
});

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
const AROUND_USER = { city: '', state: '', zip: '' };

test.each<[string, NLPQueryParams, object, boolean]>([
  ['bowrider in miami', MIAMI, MIAMI, false],
  ['bowrider near Fort Myers, FL', { city: ['Fort Myers'] }, { city: 'Fort Myers' }, false],
  ['boats around 33101', MIAMI, { ...AROUND_USER, zip: '33101' }, false],
  ['a trawler in florida', MIAMI, { ...AROUND_USER, state: 'FL' }, false],
  ['a trawler in fl', MIAMI, { ...AROUND_USER, state: 'FL' }, false],
  ['sailboats anywhere in the US', { ...MIAMI, country: 'US' }, { country: 'US' }, false],
  ['show us sailboats', { ...MIAMI, country: 'US' }, { country: '' }, true],
  ['sailboats in Canada', { country: 'Canada' }, { country: 'Canada' }, false],
  ['used bowrider', MIAMI, AROUND_USER, true],
  ['sail or power', { city: 'Portland', state: 'OR' }, AROUND_USER, true],
  ['boats near me', { locationMode: true }, AROUND_USER, true],
])('"%s" searches where it says', (prompt, queryParams, place, isNearUser) => {
  store.dispatch(getLocationPermissionSuccess({ lat: 25.77, long: -80.19 }));
  store.dispatch(applyPromptAnswer({ queryParams, prompt }));
  expect(store.getState().search).toMatchObject({
    queryParams: place,
    useCurrentLocation: isNearUser,
  });
});

const searchedPlace = (prompt: string, queryParams: NLPQueryParams) => {
  store.dispatch(getLocationPermissionSuccess({ lat: 25.77, long: -80.19 }));
  store.dispatch(applyPromptAnswer({ queryParams, prompt }));
  const { city, state, zip } = store.getState().search.queryParams;
  return { city, state, zip };
};

test.each<[string, NLPQueryParams]>([
  ['used boats near nyc', { city: 'New York', state: 'NY', zip: '10001' }],
  ['sailboats in ft lauderdale', { city: 'Fort Lauderdale', state: 'FL' }],
  ['In ft lauderdale, good condition', { city: 'Fort Lauderdale', state: 'FL' }],
  ['center console in so cal', { state: 'CA' }],
  ['near maimi', { zip: '33101' }],
  ['boats around philly under 50k', { city: 'Philadelphia', state: 'PA' }],
  ['pontoon in the twin cities', { city: 'Minneapolis', state: 'MN' }],
  ['trawler in great shape in la', { city: 'Los Angeles', state: 'CA' }],
  ['bowrider in la in good condition', { city: 'Los Angeles', state: 'CA' }],
  ['interested in a sea ray near st pete', { city: 'Saint Petersburg', state: 'FL' }],
  ['yachts in usvi', { state: 'VI' }],
  ['bass boats in stocktn', { city: 'Stockton', state: 'CA' }],
  ['boats in Évian', { city: 'Evian-les-Bains' }],
])('"%s" searches where the service understood it', (prompt, place) => {
  expect(searchedPlace(prompt, place)).toEqual({ ...AROUND_USER, ...place });
});

test.each([
  'boats near me',
  'boats near us',
  'sailboats around here',
  'jet ski near my house',
  'something in our price range',
  'pontoons in this area',
  'boats in the area',
  'a boat that is in the water',
  'boats in good condition',
  'boats in very good running condition',
  'used whaler in like-new condition',
  'cruiser in great shape',
  'whaler in mint condition near me',
  'center console in stock',
  'interested in a sea ray',
  "I'm in the market for a pontoon",
  'built in 2015',
  'around 30 feet',
  'fishing boat in the 20 to 30 foot range',
  'around $50,000',
  'boat with a built-in grill',
  'plug-in hybrid',
  'boats at a good price',
  'cruiser by sea ray',
  'pontoon from a dealer',
  'boat with 20% off',
  'inboard nearly new',
])('"%s" names no place, whatever the service made of the position', (prompt) => {
  const derived = { city: 'Miami', state: 'FL', zip: '33101', country: 'US' };
  expect(searchedPlace(prompt, derived)).toEqual(AROUND_USER);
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
  const reports = testDoor.calls('firebase').filter(({ op }) => op === 'recordError');
  expect(reports.map(({ args }) => String(args[0]))).toEqual([
    'Error: NLP Search Error: Request failed with status code 500',
  ]);
});
