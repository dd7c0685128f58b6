/** @jest-environment ./jest/sandboxEnvironment.js */
import { focusManager } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { API_ROUTES } from '@/constants/apiRoutes';
import { testDoor } from '@/platform/testDoor';
import { store } from '@/store';
import { setCorvexRateSuccess } from '@/store/slices/app/actions';
import { RemoteConfigProvider, useRemoteConfigContext } from '@/utils/remoteConfig';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox } from '../../../jest/sandbox';
import {
  searchKeys,
  useSearch,
  useSponsoredBoats,
  useSpotlightAdBoats,
  type UseSearchArgs,
} from '.';

/**
 * The arguments that most tests share; the one on beginning again copies them to get a new object
 * with equal content.
 */
const ARGS: UseSearchArgs = {
  searchQuery: { sort: 'price-asc', city: 'Miami' },
  routeNameForTracking: 'ResultsTab',
};
/**
 * Changes the rate in the shared store inside act, so that mounted hooks have rendered with it
 * when the call is over.
 */
const setRate = (rate: number | null) =>
  act(() => store.dispatch(setCorvexRateSuccess({ rate, lastUpdated: null })));

/**
 * Turns the ads on through the default parameters of the remote config.
 */
const WithAds = ({ children }: PropsWithChildren) => (
  <RemoteConfigProvider defaultAppParameters={{ enableAdbutler: 'true' }}>
    <AppState>{children}</AppState>
  </RemoteConfigProvider>
);
/**
 * Calls the three hooks with the same arguments, so that they share one cached search and the
 * request counts below hold for all of them together.
 */
const useEverything = (args: UseSearchArgs) => {
  const { configLoaded } = useRemoteConfigContext();
  // Nothing is asked for before the config is loaded, as the first request must already know that
  // ads are on.
  const enabled = configLoaded && args.enabled !== false;
  return {
    // Spreading reads every property, so that any change of the query re-renders the hook.
    list: { ...useSearch({ ...args, enabled }) },
    sponsored: useSponsoredBoats({ ...args, enabled }).data,
    ads: useSpotlightAdBoats({ ...args, enabled }).data,
  };
};
/**
 * The arguments go in as props, so that a test can replace them with rerender.
 */
const ask = (args = ARGS) => renderHook(useEverything, { wrapper: WithAds, initialProps: args });
const queries = async () =>
  (await sandbox.requests(API_ROUTES.SEARCH)).map(({ query }) => new URLSearchParams(query));

// Removes the pauses between the attempts of the query library. Those that the HTTP client makes
// for itself remain.
beforeAll(() => queryClient.setQueryDefaults(searchKeys.all, { retryDelay: 0 }));
beforeEach(async () => {
  await sandbox.reset();
  queryClient.clear();
  testDoor.reset();
  // The store outlives a test, so the rate has to be put back to unknown.
  await setRate(null);
});

test('25 boats come in three pages, promoted ones with the first', async () => {
  await setRate(7);
  const { result } = await ask();
  await waitFor(() => expect(result.current.list.isSuccess).toBe(true));
  expect(result.current.sponsored).toHaveLength(2);
  expect(result.current.sponsored[0]?.sponsored).toBe(true);
  expect(result.current.ads).toHaveLength(1);

  // With ten boats a page, 25 come as 10, 10 and 5, so two more fetches reach the end.
  for (const pages of [2, 3]) {
    await act(() => result.current.list.fetchNextPage());
    await waitFor(() => expect(result.current.list.data?.pages).toHaveLength(pages));
  }
  const boats = result.current.list.data!.pages.flatMap(({ records }) => records);
  // Counts distinct ids, so a boat that came on two pages would make the number too small.
  expect(new Set(boats.map(({ id }) => id)).size).toBe(25);
  // Not all 25 need to have a payment.
  expect(boats.filter(({ monthlyPayment }) => monthlyPayment).length).toBeGreaterThan(20);
  expect(result.current.list.hasNextPage).toBe(false);

  const [first, second, ...others] = await queries();
  expect(Object.fromEntries(first!)).toMatchObject({
    page: '1',
    pageSize: '10',
    sponsoredSize: '3',
    enablePremiumPlacement: 'false',
    useServerAds: 'true',
  });
  // The result is false only if both are: the first request has no city, and the second doesn't
  // ask for ads.
  expect(first!.has('city') || second!.has('useServerAds')).toBe(false);
  expect(others).toHaveLength(1);
  // The receipt is sent without being awaited, hence the polling. Three pages must still lead to a
  // single one.
  await waitFor(async () => {
    const calls = (await sandbox.requests()).filter(({ path }) =>
      path.endsWith('/ads/1103/onreceipt'),
    );
    expect(calls).toHaveLength(1);
  });
});

test('a saved search asks for no sponsored boats', async () => {
  const { result } = await renderHook(() => useSearch({ ...ARGS, isSavedSearch: true }), {
    wrapper: AppState,
  });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  // The size is 0 here, where an ordinary search asks for 3.
  expect((await queries())[0]?.get('sponsoredSize')).toBe('0');
});

test('a rate that comes late adds payments without blanking the list or asking again', async () => {
  const { result } = await ask();
  await waitFor(() => expect(result.current.list.isSuccess).toBe(true));
  // A rate of 0 is a known rate, unlike null, so payments must appear.
  await setRate(0);
  // Checked right after the change: the list may not fall back to loading while payments are
  // worked out.
  expect(result.current.list.isLoading).toBe(false);
  expect(result.current.list.data?.pages[0]?.records).toHaveLength(10);
  await waitFor(() =>
    expect(result.current.list.data?.pages[0]?.records[0]?.monthlyPayment).toMatch(/^\$\d/),
  );
  // The payments were added to the boats already there. The refetch below shows that a real
  // renewal still reaches the backend.
  expect(await queries()).toHaveLength(1);

  await act(() => result.current.list.refetch());
  expect(await queries()).toHaveLength(2);
});

test('a rate that comes while more boats are on their way adds payments to all of them', async () => {
  const { result } = await ask();
  await waitFor(() => expect(result.current.list.isSuccess).toBe(true));
  // Slows down only the next request, which gives the rate time to arrive before the second page.
  await sandbox.rule({ path: API_ROUTES.SEARCH, delay: 300, times: 1 });
  // The promise is dropped on purpose; waiting for it would let the page arrive before the rate.
  await act(async () => void result.current.list.fetchNextPage());
  await setRate(7);
  await waitFor(() => expect(result.current.list.data?.pages).toHaveLength(2));
  // The first page was loaded before the rate and the second was requested before it, yet both
  // must show payments.
  await waitFor(() =>
    expect(result.current.list.data?.pages.map(({ records }) => records[0])).toEqual([
      expect.objectContaining({ monthlyPayment: expect.stringMatching(/^\$\d/) }),
      expect.objectContaining({ monthlyPayment: expect.stringMatching(/^\$\d/) }),
    ]),
  );
});

test('a list is renewed after a minute a page; a search that is begun again after one, by its first page', async () => {
  // The clock also moves on with real time, so that requests to the sandbox can finish.
  jest.useFakeTimers({ advanceTimers: true });
  const { result, rerender } = await ask();
  await waitFor(() => expect(result.current.list.isSuccess).toBe(true));
  await act(() => result.current.list.fetchNextPage());
  // Lets the time pass, forgets earlier requests, triggers the event and returns the numbers of
  // the pages then asked for. Both pages must still be shown directly after the event, so a
  // renewal doesn't blank the list.
  const pagesAskedFor = async (seconds: number, happens: () => Promise<unknown>) => {
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    await sandbox.forgetRequests();
    await happens();
    expect(result.current.list.data?.pages).toHaveLength(2);
    await waitFor(() => expect(result.current.list.isFetching).toBe(false));
    return (await queries()).map((query) => query.get('page'));
  };
  const comeBack = () =>
    act(async () => {
      // Only a change of focus is announced, so it has to be lost before it can be regained.
      focusManager.setFocused(false);
      focusManager.setFocused(true);
    });
  // The query is equal but a new object, and that is what marks a new beginning of the same
  // search.
  const beginAgain = () => rerender({ ...ARGS, searchQuery: { ...ARGS.searchQuery } });
  // Two pages stay fresh for 120 seconds. After 90 nothing is asked for; after 90 + 40 = 130 both
  // pages are renewed, which starts the time anew.
  expect(await pagesAskedFor(90, comeBack)).toEqual([]);
  expect(await pagesAskedFor(40, comeBack)).toEqual(['1', '2']);
  // Beginning again has a limit of 60 seconds however many pages there are: 50 is below it, and 50
  // + 20 = 70 is above it.
  expect(await pagesAskedFor(50, beginAgain)).toEqual([]);
  expect(await pagesAskedFor(20, beginAgain)).toEqual(['1']);
  // The second page is gone, so the reader starts from the top with fresh boats.
  expect(result.current.list.data?.pages).toHaveLength(1);
  jest.useRealTimers();
});

test('a page without boats is the last one, whatever was counted', async () => {
  const { result } = await ask();
  await waitFor(() => expect(result.current.list.hasNextPage).toBe(true));
  // The count promises 25 boats, but the only record has no id and isn't taken for a boat. Going
  // by the count alone, the list would offer further pages without end.
  await sandbox.rule({ path: API_ROUTES.SEARCH, body: { search: { count: 25, records: [{}] } } });
  await act(() => result.current.list.fetchNextPage());
  await waitFor(() => expect(result.current.list.data?.pages).toHaveLength(2));
  expect(result.current.list.hasNextPage).toBe(false);
});

test('lists that an answer lacks are empty, and its count may be a text', async () => {
  // The answer has neither records nor sponsored boats, and its count is text that must come out
  // as the number 0.
  await sandbox.rule({ path: API_ROUTES.SEARCH, body: { search: { count: '0' } } });
  const { result } = await ask();
  await waitFor(() => expect(result.current.list.isSuccess).toBe(true));
  expect(result.current.list.data?.pages).toMatchObject([
    { records: [], sponsoredBoats: [], count: 0 },
  ]);
});

// The second and third rows are answered successfully by the backend; they fail because of what
// the answer contains.
test.each([
  ['the backend refuses it', { status: 400, body: { message: 'No such sort' } }],
  ['it counts boats and brings none', { body: { search: { count: 3 } } }],
  ['it does not count', { body: { search: { records: [] }, sponsored: { records: [] } } }],
  ['the backend is unavailable', { status: 503 }],
])('a page fails when %s, after three more attempts', async (_what, rule) => {
  await sandbox.rule({ path: API_ROUTES.SEARCH, ...rule });
  const { result } = await ask();
  // The client takes six seconds for its own attempts.
  await waitFor(() => expect(result.current.list.isError).toBe(true), { timeout: 20_000 });
  expect(result.current.list.error?.message).toBe('Unable to get search results');
  // The first attempt and three more.
  expect(await queries()).toHaveLength(4);
});

test('on a bad line a long list is renewed all the same, each page from where it failed', async () => {
  const records = [{ id: 1001 }];
  // One boat a page and a count of 15, so the list has fifteen pages.
  const answer = { path: API_ROUTES.SEARCH, body: { search: { count: 15, records } } };
  await sandbox.rule(answer);
  const { result } = await ask();
  await waitFor(() => expect(result.current.list.isSuccess).toBe(true));
  for (let page = 2; page <= 15; page += 1) await act(() => result.current.list.fetchNextPage());

  // Drops the rule and the recorded requests, so that the counting starts with the refetch.
  await sandbox.reset();
  // Each rule fails once: the first hits the request for page 6, the second the one for page 11.
  for (const skip of [5, 10]) await sandbox.rule({ ...answer, skip, times: 1, status: 500 });
  await sandbox.rule(answer);
  await act(() => result.current.list.refetch());
  expect(result.current.list.isError).toBe(false);
  const pages = (await queries()).map((query) => query.get('page')).join(' ');
  // Only pages 6 and 11 appear twice, which makes 17 requests. Had a failure sent the renewal back
  // to the start, page 1 would be repeated too.
  expect(pages).toBe('1 2 3 4 5 6 6 7 8 9 10 11 11 12 13 14 15');
});
