/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { store } from '@/store';
import { beginSearch, setBodyParams, setQuery } from '@/store/slices/search';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';

import { AppState, queryClient } from '../../../../jest/AppState';
import { sandbox } from '../../../../jest/sandbox';
import { QUICK_FILTERS, type QuickFilterId } from './quickFilters';
import { useBottomTabOverlay } from './useBottomTabOverlay';

/**
 * The search in force when a test begins. Its values differ from the defaults, so that a reset and
 * an untouched filter can be told apart.
 */
const SEARCH = { ...DEFAULT_SEARCH_PARAMS, condition: 'used', zip: '33101', distance: '50' };
/**
 * Has a lower bound only, and a unit other than the 'ft' that a change writes.
 */
const BEAM = { 'dimensions.beam.value': { gt: 3 }, 'dimensions.beam.unit': 'm' };
/**
 * `keel` and `safety` don't belong to the beam; they show whether a change leaves its neighbors
 * alone.
 */
const BODY = { specifications: { ...BEAM, keel: 'fin' }, safety: { seatingCapacity: { gt: 4 } } };

/**
 * Runs the hook with the fields from the real table, as the sheet itself does.
 */
const open = (sheet: QuickFilterId) =>
  renderHook(() => useBottomTabOverlay(QUICK_FILTERS[sheet].fields), { wrapper: AppState });

// The sandbox, the query cache and the store are shared by the tests. Without clearing the cache,
// a count fetched by one test could answer for the next.
beforeEach(async () => {
  await sandbox.reset();
  queryClient.clear();
  await act(() => {
    store.dispatch(beginSearch(SEARCH, { bodyParams: BODY, useCurrentLocation: false }));
  });
});

test('a sheet changes its own filter and hands on the rest of the search', async () => {
  const { result } = await open('length');
  // `toEqual` disregards undefined properties, so this also states that the length sheet hands on
  // no body parameters.
  expect(result.current.payload).toEqual({ selectedOptions: SEARCH, useCurrentLocation: false });

  await act(() => result.current.handleChange('lengthMin', '20'));
  expect(result.current.payload.selectedOptions).toEqual({ ...SEARCH, lengthMin: '20' });
  await act(() => result.current.reset());
  expect(result.current.payload.selectedOptions).toEqual(SEARCH);
});

test('"Reset" of the location leaves the switch', async () => {
  const { result } = await open('location');
  await act(() => result.current.reset());
  // Reset goes to the defaults and not back to the opening values: the distance turns from '50'
  // into '200'. The condition stays 'used', as it is not one of this sheet's fields.
  expect(result.current.payload).toEqual({
    selectedOptions: { ...SEARCH, zip: '', city: '', state: '', country: '', distance: '200' },
    useCurrentLocation: false,
  });
  // The switch is listed among the sheet's fields, yet a reset must keep it on once it has been
  // turned on.
  await act(() => result.current.handleChange('useCurrentLocation', true));
  await act(() => result.current.reset());
  expect(result.current.payload.useCurrentLocation).toBe(true);
});

test('the beam keeps its unit until it is changed, and leaves the other specifications', async () => {
  const { result } = await open('beam');
  // Before any change the body parameters pass through as they are, with 'm' as the unit.
  expect(result.current.payload.bodyParams).toEqual(BODY);

  await act(() => result.current.handleChange('beamMax', '12'));
  // The typed '12' arrives as a number beside the existing lower bound, and the unit becomes 'ft'.
  expect(result.current.payload.bodyParams).toEqual({
    ...BODY,
    specifications: {
      keel: 'fin',
      'dimensions.beam.value': { gt: 3, lt: 12 },
      'dimensions.beam.unit': 'ft',
    },
  });
  await act(() => result.current.reset());
  // The unit goes together with the value, so no beam entry is left behind.
  expect(result.current.payload.bodyParams).toEqual({ ...BODY, specifications: { keel: 'fin' } });
});

test('the last count stays while the next one is awaited', async () => {
  // Removes the filters set up before the test, so that the first count covers the unfiltered
  // search.
  await act(() => store.dispatch(setQuery(DEFAULT_SEARCH_PARAMS)));
  await act(() => store.dispatch(setBodyParams({})));
  const { result } = await open('condition');
  await waitFor(() => expect(result.current.count).toBe(25));
  // Holds back the next answer by 300 ms. Without the delay the new count could arrive before the
  // check that 25 is still shown.
  await sandbox.rule({ path: '/app/mobile/search/boat', delay: 300 });
  await act(() => result.current.handleChange('condition', 'new'));
  expect(result.current.count).toBe(25);
  await waitFor(() => expect(result.current.count).toBeLessThan(25));
});

test('a typed zip code is counted when typing has paused', async () => {
  const { result } = await open('location');
  await waitFor(() => expect(result.current.count).toBeDefined());
  // Reads the zip code out of each search request that the sandbox has received.
  const zips = async () =>
    (await sandbox.requests('/app/mobile/search/boat')).map(({ query }) =>
      new URLSearchParams(query).get('zip'),
    );
  await act(() => result.current.handleChange('zip', '33139'));
  await act(() => result.current.handleChange('zip', '34994'));
  // '33101' comes from opening the sheet. '33139' was replaced before the typing paused, so it
  // must not appear as a request.
  await waitFor(async () => expect(await zips()).toEqual(['33101', '34994']));
});
