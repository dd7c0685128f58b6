/*
 * Drives the shared query client through returns from the background with fake timers and a
 * fetcher that fails on demand. Each query stands for one case: `old` can fail a renewal,
 * `missing` never had data, and `list` stays fresh but fails to load a further page.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { testDoor } from '@/platform/testDoor';

import { queryClient, QueryProvider } from './QueryProvider';

let isDown = false;
let asked: string[] = [];
const ask = async (what: string) => {
  asked.push(what);
  if (isDown || what === 'missing') throw new Error('Network Error');
  return what;
};

const after = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const turnTo = (state: string) => act(async () => testDoor.emit('appState', state));
/** What is asked for in that time. */
const askedWithin = async (seconds: number) => {
  // Emptied first, so that requests made by the return itself do not count.
  asked = [];
  await after(seconds);
  return asked;
};

test('what could not be renewed at a return is asked for once more, if it is still on a screen', async () => {
  jest.useFakeTimers();
  queryClient.setDefaultOptions({ queries: { retry: false } });
  const { result } = await renderHook(
    () => {
      useQuery({ queryKey: ['old'], queryFn: () => ask('old') });
      useQuery({ queryKey: ['missing'], queryFn: () => ask('missing') });
      return useInfiniteQuery({
        queryKey: ['list'],
        queryFn: ({ pageParam }) => ask(`page ${pageParam}`),
        initialPageParam: 1,
        getNextPageParam: (_last, pages) => pages.length + 1,
        staleTime: Infinity,
      });
    },
    { wrapper: QueryProvider },
  );
  await after(1);

  isDown = true;
  const comeBack = async () => {
    await turnTo('background');
    await turnTo('active');
  };
  await comeBack();
  await act(() => result.current.fetchNextPage());
  // The second chance comes 10 seconds after the return: nothing after 9, then `old` within the
  // next 2.
  expect(await askedWithin(9)).toEqual([]);
  expect(await askedWithin(2)).toEqual(['old']);
  expect(await askedWithin(60)).toEqual([]);

  await comeBack();
  // Leaving again clears the timer before it fires.
  await turnTo('background');
  expect(await askedWithin(60)).toEqual([]);
});
