/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { store } from '@/store';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox, signInAs, signInAsGuest } from '../../../jest/sandbox';
import { useIsLiked, useLikeBoatMutation, useLikedBoats, useUnlikeBoatMutation } from '.';

/**
 * With no boat id given, both mutations get the same scope and run one after the other.
 */
const useHearts = () => ({
  liked: useLikedBoats(),
  like: useLikeBoatMutation(),
  unlike: useUnlikeBoatMutation(),
});

const renderHearts = async () => {
  const { result } = await renderHook(useHearts, { wrapper: AppState });
  // Functions, since each render replaces `result.current`; a value taken once would go stale.
  return { hearts: () => result.current, ids: () => idsOf(result.current.liked.data) };
};

const idsOf = (list: { boats: { id: number }[] } | undefined) => list?.boats.map(({ id }) => id);

// Both sides start anew: likes kept by the server or lists left in the cache would change the
// counts of the next test.
beforeEach(async () => {
  await sandbox.reset();
  queryClient.clear();
});

test('a like and an unlike show at once, and the server keeps them', async () => {
  await signInAs('bella.buyer@test.example');
  const { hearts, ids } = await renderHearts();
  await waitFor(() => expect(ids()).toHaveLength(4));
  // The delay keeps the like pending long enough to see the list with the change laid over it.
  await sandbox.rule({ path: API_ROUTES.LIKED_BOATS, method: 'POST', delay: 200 });

  await act(async () => hearts().like.mutate({ id: '1001' }));
  // The id went in as the string '1001': `withLikeChange` makes it a number and appends the boat
  // after the four others.
  expect(ids()?.[4]).toBe(1001);
  expect(hearts().liked.data?.count).toBe(5);
  expect(hearts().like.isPending).toBe(true);
  // The refetched list has the server's order, where the new like comes first; so this waits for
  // the refetch, not just for the mutation.
  await waitFor(() => expect(ids()?.[0]).toBe(1001));

  await act(async () => hearts().unlike.mutate({ id: 1001 }));
  expect(ids()).not.toContain(1001);
  await waitFor(() => expect(hearts().unlike.isSuccess).toBe(true));
  // Other sorts have their own lists, which only the server can put right.
  await waitFor(async () =>
    expect((await sandbox.requests(API_ROUTES.LIKED_BOATS)).at(-1)?.method).toBe('GET'),
  );
  expect(ids()).toHaveLength(4);
});

// The ids must fit the change: 1001 is not in the list yet and 1002 is, otherwise `withLikeChange`
// would return the list as it was.
test.each([
  ['like', 'POST', 1001],
  ['unlike', 'DELETE', 1002],
] as const)('a failed %s puts the list back', async (change, method, id) => {
  await signInAs('bella.buyer@test.example');
  const { hearts, ids } = await renderHearts();
  await waitFor(() => expect(ids()).toHaveLength(4));
  const before = hearts().liked.data;
  await sandbox.rule({ path: API_ROUTES.LIKED_BOATS, method, delay: 100, status: 500 });
  // Only what the cache kept can bring the list back.
  await sandbox.rule({ path: API_ROUTES.LIKED_BOATS, method: 'GET', delay: 2000 });

  await act(async () => hearts()[change].mutate({ id }));
  expect(hearts().liked.data).not.toEqual(before);
  await waitFor(() => expect(hearts()[change].isError).toBe(true));
  // Nothing has to be rolled back: a pending change is only laid over the cached list, and
  // disappears once the mutation is no longer pending.
  expect(hearts().liked.data).toEqual(before);
  // A failure also invalidates the lists, as the server may have changed all the same.
  await waitFor(() => expect(hearts().liked.isFetching).toBe(true));
});

test('a like whose answer got lost has been done when the server has it', async () => {
  await signInAs('bella.buyer@test.example');
  const { hearts, ids } = await renderHearts();
  await waitFor(() => expect(ids()).toHaveLength(4));
  await sandbox.rule({ path: API_ROUTES.LIKED_BOATS, method: 'POST', drop: true });
  // 1002 is already in the server's list, so the check after the lost answer finds it and the like
  // counts as done. 1001 is not there, so the same loss is an error.
  await act(async () => hearts().like.mutate({ id: 1002 }));
  await waitFor(() => expect(hearts().like.isSuccess).toBe(true));
  await act(async () => hearts().like.mutate({ id: 1001 }));
  await waitFor(() => expect(hearts().like.isError).toBe(true));
});

test('a like that hangs holds back no other, and shows before there is a list', async () => {
  await signInAs('bella.buyer@test.example');
  // `times: 1` slows only the first like, that of 1001; the one for 1003 is answered without
  // delay.
  await sandbox.rule({ path: API_ROUTES.LIKED_BOATS, method: 'POST', times: 1, delay: 1500 });
  await sandbox.rule({ path: API_ROUTES.LIKED_BOATS, method: 'GET', times: 1, delay: 800 });
  // Passing the id gives each boat its own scope, without which the second like would wait for the
  // first.
  const useHeart = (id: number) => ({ isLiked: useIsLiked({ id }), ...useLikeBoatMutation(id) });
  const { result } = await renderHook(() => [useHeart(1001), useHeart(1003)] as const, {
    wrapper: AppState,
  });
  const areLiked = () => result.current.map(({ isLiked }) => isLiked);

  await act(async () => result.current[0].mutate({ id: 1001 }));
  await act(async () => result.current[1].mutate({ id: 1003 }));
  // No list has loaded yet, so both hearts are filled by their pending changes alone.
  expect(areLiked()).toEqual([true, true]);
  await waitFor(() => expect(result.current[1].isSuccess).toBe(true));
  expect(result.current[0].isPending).toBe(true);
  // 1003 has settled and is now read from the list, while 1001 still relies on its pending change.
  expect(areLiked()).toEqual([true, true]);
  await waitFor(() => expect(result.current[0].isSuccess).toBe(true));
  expect(areLiked()).toEqual([true, true]);
});

test("a guest's like waits for the sign-in and sends nothing", async () => {
  signInAsGuest();
  const { hearts } = await renderHearts();
  await act(async () => hearts().like.mutate({ id: 1001 }));
  // For a guest the mutation only stores the pending action, so it succeeds without a request.
  await waitFor(() => expect(hearts().like.isSuccess).toBe(true));

  expect(store.getState().app.userPendingActions.likeBoat).toEqual({ id: 1001 });
  // This covers the list as well: its query is disabled without an account, even when the like
  // invalidates it.
  expect(await sandbox.requests(API_ROUTES.LIKED_BOATS)).toEqual([]);
});

test('who likes no boat may get no list', async () => {
  await signInAs('bella.buyer@test.example');
  await sandbox.rule({ path: API_ROUTES.LIKED_BOATS, body: {} });
  const { hearts } = await renderHearts();
  await waitFor(() => expect(hearts().liked.data).toEqual({ count: 0, boats: [] }));
});
