/** @jest-environment ./jest/sandboxEnvironment.js */
import { renderHook, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { testDoor } from '@/platform/testDoor';
import { store } from '@/store';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';

import { AppState, queryClient } from '../../jest/AppState';
import { sandbox } from '../../jest/sandbox';
import { useFacets, type FacetsParams } from './facets';

/**
 * Settings and location come from the live store, so a test names only the part of the search that
 * it changes.
 */
const params = (search?: Partial<FacetsParams['search']>): FacetsParams => ({
  search: { queryParams: DEFAULT_SEARCH_PARAMS, ...search },
  settings: store.getState().settings.settings,
  location: store.getState().app.permissions.location,
});

const ask = (input: Parameters<typeof useFacets>[0]) =>
  renderHook(useFacets, { wrapper: AppState, initialProps: input });
const requests = () => sandbox.requests(API_ROUTES.SEARCH);

beforeEach(async () => {
  await sandbox.reset();
  // The tests share this client; an answer left in its cache could satisfy the next test without a
  // request.
  queryClient.clear();
  testDoor.reset();
});

test('counts a search with its body filters, once in five minutes', async () => {
  const { result, rerender } = await ask({ ...params(), enabled: false });
  expect(result.current).toMatchObject({ data: undefined, isLoading: false });
  await rerender(params());
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.data?.count).toBe(25));
  expect(result.current.data?.facets.make).toContainEqual({ value: 'Sea Ray' });

  await rerender(params({ bodyParams: { safety: { seatingCapacity: { gt: 12 } } } }));
  // The body filter is part of the query key, so the narrower search starts without data instead
  // of showing the 25 of the search before it.
  expect(result.current.data).toBeUndefined();
  await waitFor(() => expect(result.current.data?.count).toBeLessThan(25));
  await rerender(params());
  // Nothing is awaited here: the first answer is still fresh and comes straight from the cache.
  expect(result.current.data?.count).toBe(25);
  // The user has moved, but does not search around themselves.
  const location = { ...params().location, enabled: true, available: true, lat: 26, long: -80 };
  await rerender({ ...params(), location });
  expect(result.current.data?.count).toBe(25);
  // One request without the body filter and one with it. Going back added none, and neither did
  // the move, because the key is the built query and this search does not use the position.
  expect(await requests()).toHaveLength(2);
});

// A 500 gets the first attempt and two retries, three in all; a 404 gets no retry.
test.each([
  [404, 1],
  [500, 3],
])('an answer %i is final after %i attempts', async (status, attempts) => {
  await sandbox.rule({ path: API_ROUTES.SEARCH, status });
  const { result } = await ask(params());
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(await requests()).toHaveLength(attempts);
});

test('a boat without a make or class adds nothing, and a model is a text', async () => {
  const { result } = await ask(params());
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  const { class: classes = [], make = [], makeModel = [] } = result.current.data!.facets;
  const models = makeModel.flatMap(({ model = [] }) => model);
  // The order matters below: values[3] holds the models, where a model 42 has to appear as the
  // text '42'.
  const values = [classes, make, makeModel, models].map((list) => list.map(({ value }) => value));
  expect(values.flat().filter((value) => typeof value !== 'string')).toEqual([]);
  expect(values[3]).toContain('42');
});

test('without facets an answer still counts', async () => {
  await sandbox.rule({ path: API_ROUTES.SEARCH, body: { search: { count: 3 } } });
  const { result } = await ask(params());
  // toEqual ignores keys that are undefined, so the class, make and makeModel that fetchFacets
  // sets without a value still match the empty object.
  await waitFor(() => expect(result.current.data).toEqual({ facets: {}, count: 3 }));
});

test('an answer without a search is a failure, and is recorded', async () => {
  await sandbox.rule({ path: API_ROUTES.SEARCH, body: {} });
  const { result } = await ask(params());
  // Reading count from the absent search throws inside fetchFacets, so the query fails although
  // the request itself succeeded.
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(JSON.stringify(testDoor.calls('firebase'))).toContain('getFacets');
});
