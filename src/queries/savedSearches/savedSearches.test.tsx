/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import * as toast from '@/lib/toast';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox, signInAs } from '../../../jest/sandbox';
import {
  buildSavedSearchUrl,
  useCreateSavedSearchMutation,
  useDeleteSavedSearchMutation,
  useSavedSearches,
  useSavedSearchMutation,
} from '.';

/**
 * Both hooks live in one render, so that the effect of a creation on the list shows in the same
 * result.
 */
const useSearches = () => ({ saved: useSavedSearches(), create: useCreateSavedSearchMutation() });

/**
 * The distance has no unit and the type filter is still text, so the test of the request can show
 * how each is converted.
 */
const SEARCH = {
  name: 'Used boats',
  type: 'boats',
  search: { condition: 'used', distance: '200', multiFacetedBoatTypeClass: '["sail"]' },
  bodyParams: { safety: { seatingCapacity: { gt: 4 } } },
} as const;

/**
 * Starts a test with a signed-in user and a loaded list of four searches.
 */
const renderSearches = async () => {
  await sandbox.reset();
  queryClient.clear();
  await signInAs('bella.buyer@test.example');
  const { result } = await renderHook(useSearches, { wrapper: AppState });
  // A function, because each render replaces result.current and a stored list would go stale.
  const names = () => result.current.saved.data?.map(({ name }) => name);
  await waitFor(() => expect(names()).toHaveLength(4));
  return { result, names };
};

test('a saved search appears on top of the list, which is fetched again', async () => {
  const { result, names } = await renderSearches();
  expect(names()).toEqual(['Makes', 'Old form', 'Near me', 'Bay boats']);
  // The beam filter is expected under dotted keys, the shape that records have after normalizing.
  expect(result.current.saved.data?.[1]?.search.bodyParams).toEqual({
    specifications: { 'dimensions.beam.value': { gt: 8 }, 'dimensions.beam.unit': 'ft' },
  });

  await act(async () => result.current.create.mutate(SEARCH));
  await waitFor(() => expect(names()?.[0]).toBe('Used boats'));

  // Listing and creating share one route, so the method has to tell them apart.
  const sent = (await sandbox.requests(API_ROUTES.SAVED_SEARCHES)).find(
    ({ method }) => method === 'POST',
  );
  // The search is sent in three forms: as query text with the plain distance, as parsed parameters
  // where 200 has become 200mi and the types a nested list, and as an address on the web site.
  expect(sent?.body).toEqual({
    name: 'Used boats',
    type: 'boats',
    search: 'condition=used&distance=200&multiFacetedBoatTypeClass=%5B%22sail%22%5D',
    searchParams: {
      condition: 'used',
      distance: '200mi',
      multiFacetedBoatTypeClass: [['sail']],
      bodyParams: SEARCH.bodyParams,
    },
    searchUrl: `${process.env.SANDBOX_URL}/boats/multiFacetedBoatTypeClass-%5B%22sail%22%5D/`,
    criteria: '',
  });
});

test('a record that comes without its search asks for nothing', async () => {
  await sandbox.reset();
  queryClient.clear();
  await signInAs('bella.buyer@test.example');
  // One record lacks the field and the other has null in it. Both must end with an empty path, so
  // that readers of the path need no check of their own.
  const searches = [{ id: '7' }, { id: '8', search: null }];
  await sandbox.rule({ path: API_ROUTES.SAVED_SEARCHES, body: { searches } });
  const { result } = await renderHook(() => useSavedSearches(), { wrapper: AppState });
  await waitFor(() => expect(result.current.data).toHaveLength(2));
  expect(result.current.data!.map(({ search }) => search)).toEqual([{ path: '' }, { path: '' }]);
});

test('who has saved nothing may get no list', async () => {
  await sandbox.reset();
  queryClient.clear();
  await signInAs('bella.buyer@test.example');
  // An answer without the searches field counts as an empty list and not as a failure.
  await sandbox.rule({ path: API_ROUTES.SAVED_SEARCHES, body: {} });
  const { result } = await renderHook(() => useSavedSearches(), { wrapper: AppState });
  await waitFor(() => expect(result.current.data).toEqual([]));
});

test('a search that could not be saved is said so', async () => {
  const { result, names } = await renderSearches();
  const show = jest.spyOn(toast, 'showToast');
  // Only the POST fails; the list on the same route can still be loaded.
  await sandbox.rule({ path: API_ROUTES.SAVED_SEARCHES, method: 'POST', status: 500 });

  await act(async () => result.current.create.mutate(SEARCH));
  await waitFor(() => expect(result.current.create.isError).toBe(true));
  expect(show).toHaveBeenCalledWith(
    expect.objectContaining({ text1: 'Unable to save your search.' }),
  );
  expect(names()).toHaveLength(4);
});

test('a search that was saved although its answer got lost is not saved twice', async () => {
  const { result, names } = await renderSearches();
  await act(async () => result.current.create.mutate(SEARCH));
  await waitFor(() => expect(names()).toHaveLength(5));
  // From here on each creation is refused, while the list already holds an equal search.
  await sandbox.rule({ path: API_ROUTES.SAVED_SEARCHES, method: 'POST', status: 500 });

  // The refused creation must count as a success because its search is in the list.
  await act(async () => result.current.create.mutate(SEARCH));
  await waitFor(() => expect(result.current.create.isSuccess).toBe(true));
  // Differs from the saved search only in the body filters. That is enough to make it another
  // search, so its refusal remains an error.
  const other = { ...SEARCH, bodyParams: {} };
  await act(async () => result.current.create.mutate(other));
  await waitFor(() => expect(result.current.create.isError).toBe(true));
  expect(names()).toHaveLength(5);
});

// The two forms of "all" are filtered out and the last text fails to parse. The digit in the
// pattern is the end of the sandbox address, so the path must follow it directly.
test.each([undefined, '["all"]', '["all",["all"]]', 'no segment'])(
  'a search of type %s leads to all boats on the web site',
  (types) => expect(buildSavedSearchUrl(types)).toMatch(/\d\/boats-for-sale\/$/),
);

test('a search is changed and deleted in its own place, and a refused change taken back', async () => {
  const { result, names } = await renderSearches();
  const { result: change } = await renderHook(
    () => ({ update: useSavedSearchMutation(), remove: useDeleteSavedSearchMutation() }),
    { wrapper: AppState },
  );
  // The changed search must keep its position, unlike a created one, which goes on top.
  await act(async () => change.current.update.mutate({ ...SEARCH, id: '8' }));
  await waitFor(() => expect(change.current.update.isSuccess).toBe(true));
  await act(async () => change.current.remove.mutate({ id: '9' }));
  await waitFor(() => expect(names()).toEqual(['Makes', 'Used boats', 'Bay boats']));
  expect(result.current.saved.data![1]!.search.bodyParams).toEqual(SEARCH.bodyParams);

  // The delay holds the refusal back long enough for the new name to be seen in the list first.
  await sandbox.rule({ path: `${API_ROUTES.SAVED_SEARCH}/*`, status: 500, delay: 300 });
  await act(async () => change.current.update.mutate({ ...SEARCH, id: '7', name: 'Other' }));
  // The name changes before the backend has answered, and the next line waits until the refusal
  // has brought the old one back.
  await waitFor(() => expect(names()?.[2]).toBe('Other'));
  await waitFor(() => expect(names()?.[2]).toBe('Bay boats'));
});
