/** @jest-environment ./jest/sandboxEnvironment.js */
import { renderHook, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { priceDropDate } from '@/utils/search/priceDropDate';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox, signInAs } from '../../../jest/sandbox';
import { usePrefetchSavedSearchResults, useSavedSearchResults, useSavedSearches } from '.';

const FIXED = { sort: 'modified-desc', page: '1', pageSize: '10', sponsoredSize: '0' };

const asked = async () =>
  (await sandbox.requests(API_ROUTES.SEARCH)).map(({ query, body }) => {
    const { apikey, enablePremiumPlacement, ...fields } = Object.fromEntries(
      new URLSearchParams(query),
    );
    return { fields, body };
  });

beforeEach(async () => {
  await sandbox.reset();
  queryClient.clear();
});

test.each([
  ['', {}, {}],
  ['sort=price-asc&page=3&city=Miami&distance=200', { distance: '200mi' }, {}],
  ['zip=33101&lat=27.2&lon=-80.25', { zip: '33101' }, {}],
  ['priceRevisedSince=2020-01-01', { priceRevisedSince: priceDropDate() }, {}],
  [
    'condition=used&beamMin=8&uom=ft',
    { condition: 'used', beamMin: '8', uom: 'ft' },
    { specifications: { 'dimensions.beam.value': { gt: 8 }, 'dimensions.beam.unit': 'ft' } },
  ],
])('the newest boats of "%s" are asked for', async (path, fields, body) => {
  const search = { id: '1', type: 'boats', name: '', savedDate: '', search: { path } } as const;
  const { result } = await renderHook(() => useSavedSearchResults(search), { wrapper: AppState });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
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
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(await asked()).toHaveLength(3);

  const third = result.current.data![2]!;
  const row = await renderHook(() => useSavedSearchResults(third), { wrapper: AppState });
  expect(row.result.current.data).not.toHaveLength(0);
  expect(await asked()).toHaveLength(3);
});
