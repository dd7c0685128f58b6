/** @jest-environment ./jest/sandboxEnvironment.js */
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';

import { API_ROUTES } from '@/constants/apiRoutes';
import { toastQueue } from '@/lib/toast';
import { navigate, navigationRef, SCREENS, TAB_NAMES } from '@/navigation';
import { store } from '@/store';
import { getLocationPermissionSuccess } from '@/store/slices/app/actions';
import {
  beginSearch,
  selectOption,
  setSavedSearchesParams,
  setUseLocation,
} from '@/store/slices/search';
import type { AppDispatch } from '@/store/types';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';

import { AppState, queryClient } from '../../../../jest/AppState';
import { sandbox } from '../../../../jest/sandbox';
import { useSearchQuery } from './useSearchQuery';

/**
 * The sandbox is asked by path alone, for its rules as for its recorded requests.
 */
const PROMPT_PATH = new URL(API_ROUTES.NLP_SEARCH).pathname;
const COBALT = { ...DEFAULT_SEARCH_PARAMS, multiFacetedMakeModel: '["cobalt"]' };

/**
 * Holds the hook's latest result. Read it anew after each step; a `query` taken out earlier stays
 * the old object, which the identity checks below rely on.
 */
let shown: ReturnType<typeof useSearchQuery>;
const Results = () => {
  const result = useSearchQuery();
  useLayoutEffect(() => {
    shown = result;
  });
  return null;
};
/**
 * Both names show the same component, so the route's name alone makes the difference between a
 * main and a saved search.
 */
const Navigation = createStaticNavigation(
  createNativeStackNavigator({
    screens: { [TAB_NAMES.RESULTS]: Results, [SCREENS.SAVED_SEARCH_RESULTS]: Results },
  }),
);

/**
 * The route is there with its params from the first render, without a navigation before it.
 */
const open = async (name: string, params?: object) => {
  await render(<Navigation ref={navigationRef} initialState={{ routes: [{ name, params }] }} />, {
    wrapper: AppState,
  });
};
const routeParams = () => navigationRef.getCurrentRoute()?.params;
const search = () => store.getState().search;
/**
 * Wrapped in `act`, so that redraws and effects are done before the next expectation.
 */
const dispatch = (action: Parameters<AppDispatch>[0]) => act(() => void store.dispatch(action));

// Store and query client are shared by the tests of this file. A cached answer or a search left
// over from one test would otherwise decide the next.
beforeEach(async () => {
  await sandbox.reset();
  queryClient.clear();
  await dispatch(beginSearch(DEFAULT_SEARCH_PARAMS));
  await dispatch(setUseLocation(false));
});

test('the search comes from the store, never from the route', async () => {
  // Route and store disagree on purpose: the route names a make, the store holds the defaults, and
  // the query must follow the store.
  await open(TAB_NAMES.RESULTS, { query: { selectedOptions: COBALT } });
  expect(shown.query).not.toHaveProperty('multiFacetedMakeModel');
  expect(search().queryParams).toEqual(DEFAULT_SEARCH_PARAMS);

  await dispatch(selectOption('condition', 'used'));
  expect(shown.query).toMatchObject({ condition: 'used' });
});

test('a search near the user begins when the position comes', async () => {
  await dispatch(setUseLocation(true));
  await open(TAB_NAMES.RESULTS);
  let { query } = shown;
  expect(query).not.toHaveProperty('lat');
  // Blank coordinates are no position. `toBe` asks for the very same object, not just an equal
  // one, so the query must not be rebuilt.
  await dispatch(getLocationPermissionSuccess({ lat: '', long: '' }));
  expect(shown.query).toBe(query);

  await dispatch(getLocationPermissionSuccess({ lat: 25.77, long: -80.19 }));
  ({ query } = shown);
  // The numbers turn into text, and the store's `long` is called `lon` in the query.
  expect(query).toMatchObject({ lat: '25.77', lon: '-80.19' });

  // The same position again keeps the object, while a different one must give a new query.
  await dispatch(getLocationPermissionSuccess({ lat: 25.77, long: -80.19 }));
  expect(shown.query).toBe(query);
  await dispatch(getLocationPermissionSuccess({ lat: 27.2, long: -80.25 }));
  expect(shown.query).toMatchObject({ lat: '27.2', lon: '-80.25' });
});

test('a saved search is shown without touching the main one', async () => {
  const bodyParams = { safety: { seatingCapacity: { gt: 4 } } };
  const query = { ...COBALT, lat: '27.2', lon: '-80.25' };
  // Asks for the current location but brings coordinates of its own; the expectation below wants
  // those kept.
  const saved = { id: 's1', name: 'Cobalts', query, bodyParams, useCurrentLocation: true };
  await dispatch(setSavedSearchesParams(saved));
  const before = search();
  // The pending prompt is there to be ignored: on this route it must not start to resolve.
  await open(SCREENS.SAVED_SEARCH_RESULTS, { nlpPending: true, searchTerm: 'a boat' });
  expect(shown).toMatchObject({
    isNLPResolving: false,
    query: { multiFacetedMakeModel: '["cobalt"]', bodyParams, lat: '27.2', lon: '-80.25' },
  });
  // Compared with the state taken after the saved search was stored, so showing it may change
  // nothing in the store.
  expect(search()).toEqual(before);
});

describe('a prompt', () => {
  const submit = (searchTerm: string) =>
    open(TAB_NAMES.RESULTS, { nlpPending: true, searchTerm, nlpOrigin: 'home' });

  test('becomes the search', async () => {
    await submit('pontoon under 50k with twin outboard');
    expect(shown.isNLPResolving).toBe(true);
    await waitFor(() => expect(shown.isNLPResolving).toBe(false));
    // An upper limit alone becomes a range with an open start: `priceMax` of '50000' in the store
    // is '-50000' in the query.
    expect(shown.query).toMatchObject({ price: '-50000', engine: 'outboard' });
    expect(routeParams()).toMatchObject({ nlpPending: false });
    expect(search().queryParams).toMatchObject({ priceMax: '50000' });
  });

  test('is sent without the position, so that the answer names only its own place', async () => {
    // Position and its use are both switched on, so that coordinates would turn up in the request
    // if the hook added them.
    await dispatch(getLocationPermissionSuccess({ lat: 25.77, long: -80.19 }));
    await dispatch(setUseLocation(true));
    await submit('sea ray under 50k in miami');
    await waitFor(() => expect(shown.isNLPResolving).toBe(false));
    const [asked] = await sandbox.requests(PROMPT_PATH);
    // Compares the full list of keys, so any further parameter fails the test.
    expect([...new URLSearchParams(asked?.query).keys()]).toEqual(['prompt']);
    expect(shown.query).toMatchObject({ price: '-50000', city: 'Miami', state: 'FL' });
    expect(shown.query).not.toHaveProperty('lat');
  });

  test('without a useful answer leaves the search and says so', async () => {
    await submit('no answer');
    await waitFor(() => expect(shown.isNLPResolving).toBe(false));
    // A failed prompt must leave the former search as it was, besides showing the message.
    expect(search().queryParams).toEqual(DEFAULT_SEARCH_PARAMS);
    expect(toastQueue.first()?.text1).toBe('Something went wrong. Please try again.');
  });

  test('gives way to the next one, however late its own answer comes', async () => {
    const submitNext = (searchTerm: string) =>
      act(() => navigate(TAB_NAMES.RESULTS, { nlpPending: true, searchTerm, nlpOrigin: 'search' }));
    // `times: 1` slows down the first request alone, so the second prompt is answered before the
    // first.
    await sandbox.rule({ path: PROMPT_PATH, delay: 600, times: 1 });
    await submit('sea ray under 50k in miami');
    await submitNext('pontoon under 50k with twin outboard');
    await waitFor(() => expect(shown.isNLPResolving).toBe(false));
    expect(search().queryParams).toMatchObject({ engine: 'outboard', city: '' });
    // Waits 700 against the delay of 600, so the late answer has had time to come and must change
    // nothing.
    await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
    expect(search().queryParams).toMatchObject({ engine: 'outboard', city: '' });

    // The first prompt, asked once more, has to become the search now, although it was given up
    // before.
    await submitNext('sea ray under 50k in miami');
    await waitFor(() => expect(search().queryParams).toMatchObject({ engine: '', city: 'Miami' }));
  });

  test('gives way to a search that is begun elsewhere meanwhile', async () => {
    await sandbox.rule({ path: PROMPT_PATH, delay: 300 });
    await submit('sea ray under 50k in miami');
    // The new search is stored first; opening the route without params then drops the pending
    // prompt.
    await dispatch(beginSearch(COBALT));
    await act(() => navigate(TAB_NAMES.RESULTS));
    expect(shown.isNLPResolving).toBe(false);
    // Outlasts the delay of 300, so an answer that was still applied would replace the search and
    // show here.
    await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
    expect(search().queryParams).toEqual(COBALT);
  });
});
