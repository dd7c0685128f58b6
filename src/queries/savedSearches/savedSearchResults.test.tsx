/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { priceDropDate } from '@/utils/search/priceDropDate';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox, signInAs } from '../../../jest/sandbox';
import { usePrefetchSavedSearchResults, useSavedSearchResults, useSavedSearches } from '.';

/**
 * Query fields that a request carries whatever the saved path says. A table row below lists only
 * what differs from them.
 */
const FIXED = {
  sort: 'modified-desc',
  page: '1',
  pageSize: '10',
  sponsoredSize: '0',
  distance: '200mi',
  uom: 'ft',
  currency: 'USD',
  useMultiFacetedFacets: 'true',
};

/**
 * The searches that reached the backend, as query fields and body. Two fields are taken out here,
 * so that toEqual can be exact about the rest.
 */
const asked = async () =>
  (await sandbox.requests(API_ROUTES.SEARCH)).map(({ query, body }) => {
    const { apikey, enablePremiumPlacement, ...fields } = Object.fromEntries(
      new URLSearchParams(query),
    );
    return { fields, body };
  });

const renderResults = (path: string, id = '1') => {
  const search = { id, type: 'boats', name: '', savedDate: '', search: { path } } as const;
  return renderHook(() => useSavedSearchResults(search), { wrapper: AppState });
};

// The tests share one query client. Without the clearing, boats that an earlier test fetched would
// still be fresh and the next test would see no request.
beforeEach(async () => {
  await sandbox.reset();
  queryClient.clear();
});

// In the second row the saved sort and page give way to the fixed ones, the city is dropped, and
// the distance of 50 gains its unit. The beam of the last row goes into the body instead of the
// query.
test.each([
  ['', {}, {}],
  ['sort=price-asc&page=3&city=Miami&distance=50', { distance: '50mi' }, {}],
  ['zip=33101&lat=27.2&lon=-80.25', { zip: '33101' }, {}],
  ['draft=2&uom=ft', { draft: '0-2' }, {}],
  ['priceRevisedSince=2020-01-01', { priceRevisedSince: priceDropDate() }, {}],
  [
    'condition=used&beamMin=8&uom=ft',
    { condition: 'used' },
    { specifications: { 'dimensions.beam.value': { gt: 8 }, 'dimensions.beam.unit': 'ft' } },
  ],
])('the newest boats of "%s" are asked for', async (path, fields, body) => {
  const { result } = await renderResults(path);
  await waitFor(() => expect(result.current.data).toBeDefined());
  expect(await asked()).toEqual([{ fields: { ...FIXED, ...fields }, body }]);
});

test('the first three are there before their rows are', async () => {
  await signInAs('bella.buyer@test.example');
  const { result } = await renderHook(
    () => {
      usePrefetchSavedSearchResults();
      return useSavedSearches();
    },
    { wrapper: AppState },
  );
  // The list must be there first, since the prefetch has nothing to ask for until then.
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(await asked()).toHaveLength(3);

  const third = result.current.data![2]!;
  const row = await renderHook(() => useSavedSearchResults(third), { wrapper: AppState });
  // Read without waiting: the boats must be in the cache at the first render, and the unchanged
  // count of three shows that the row asked for nothing itself.
  expect(row.result.current.data).not.toHaveLength(0);
  expect(await asked()).toHaveLength(3);
});

test('one press tries again wherever boats are missing, and nowhere else', async () => {
  const { result: loaded } = await renderResults('condition=used');
  await waitFor(() => expect(loaded.current.data).toBeDefined());
  // Two failures, one for each of the next two searches.
  await sandbox.rule({ path: API_ROUTES.SEARCH, status: 404, times: 2 });
  const { result: first } = await renderResults('condition=new', '2');
  const { result: second } = await renderResults('zip=33101', '3');
  await waitFor(() =>
    expect([first.current.isError, second.current.isError]).toEqual([true, true]),
  );

  // The press is on the first row, yet the second gets its boats too. Five requests in all: one
  // that succeeded, two that failed and two repeated, so the loaded search was left alone.
  await act(() => first.current.retry());
  expect(second.current.data).toBeDefined();
  expect(await asked()).toHaveLength(5);
});

test('a saved search in another order brings the same boats without a request', async () => {
  const { result } = await renderResults('condition=used&sort=price-asc');
  await waitFor(() => expect(result.current.data).toBeDefined());
  // The id is the same and the saved order is overwritten, so both paths end in one cache key.
  const { result: sorted } = await renderResults('condition=used&sort=year-desc');
  expect(sorted.current.data).toBeDefined();
  expect(await asked()).toHaveLength(1);
});
