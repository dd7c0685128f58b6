/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { crashReports } from '@/platform/crashReports';
import { store } from '@/store';
import { logoutUserSuccess } from '@/store/slices/auth';

import { AppState, queryClient } from '../../jest/AppState';
import { sandbox, signInAs } from '../../jest/sandbox';
import {
  checkIsUnread,
  useConversationById,
  useConversations,
  usePollConversations,
  useUnreadMessages,
  useUpdateConversationDetails,
  type Conversation,
} from './inbox';

const INBOX = API_ROUTES.INBOX_CONVERSATIONS;

/**
 * Mounts the poll, the list, the unread flag and the update together, so that a test sees them
 * work on one cached list.
 */
const useInbox = () => {
  usePollConversations();
  return {
    list: useConversations(),
    unread: useUnreadMessages(),
    update: useUpdateConversationDetails(),
  };
};

/**
 * Waits for the three conversations of this user, so that each test starts with a filled cache.
 */
const renderInbox = async () => {
  await signInAs('bella.buyer@test.example');
  const { result } = await renderHook(useInbox, { wrapper: AppState });
  await waitFor(() => expect(result.current.list.data).toHaveLength(3));
  return result;
};

// The query cache is shared by the tests, so it is cleared along with the sandbox; a list left
// over would feed the next test.
beforeEach(async () => {
  await sandbox.reset();
  queryClient.clear();
});

test('what the server says of a changed conversation lies over the listed one', async () => {
  const inbox = await renderInbox();
  expect(inbox.current.unread.hasUnreadMessages).toBe(true);
  const before = inbox.current.list.data!;
  // Drops the requests made while loading, so that the last check sees only those the update
  // causes.
  await sandbox.forgetRequests();

  const payload = { buyerUnreadMessageCount: 0 };
  await act(async () => void (await inbox.current.update.mutateAsync({ id: 'conv-1', payload })));

  expect(inbox.current.unread.hasUnreadMessages).toBe(false);
  expect(inbox.current.list.data).toEqual([{ ...before[0], ...payload }, ...before.slice(1)]);
  // The change was written into the cached list, without fetching the list again.
  expect(await sandbox.requests(INBOX)).toEqual([]);
});

test('a change that is answered with nothing is done', async () => {
  const inbox = await renderInbox();
  // An empty body has no `status`, so `toldOrDone` adds the success, and without `data` the hook
  // applies the payload that was sent.
  await sandbox.rule({ path: `${INBOX}/conv-1`, method: 'PATCH', body: '' });
  const payload = { buyerUnreadMessageCount: 0 };
  await act(async () => void (await inbox.current.update.mutateAsync({ id: 'conv-1', payload })));
  expect(inbox.current.unread.hasUnreadMessages).toBe(false);
});

test('a list that was asked for before a change does not undo it', async () => {
  const inbox = await renderInbox();
  // Taken before the change, so it still counts the message as unread.
  const stale = { status: 'success', data: { conversations: inbox.current.list.data } };
  await sandbox.rule({ path: INBOX, method: 'GET', delay: 300, body: stale });
  const payload = { buyerUnreadMessageCount: 0 };

  await act(async () => {
    // Not awaited yet: the request must be under way when the update cancels it.
    const refetch = inbox.current.list.refetch();
    await inbox.current.update.mutateAsync({ id: 'conv-1', payload });
    await refetch;
    // Waiting 400 ms outlasts the 300 ms delay, so a late answer would have landed before the
    // check.
    await new Promise((resolve) => setTimeout(resolve, 400));
  });
  expect(inbox.current.unread.hasUnreadMessages).toBe(false);
});

test.each([
  ['no data', {}],
  ['an unknown conversation', { data: { publicId: 'conv-99', buyerUnreadMessageCount: 0 } }],
])('a change that is answered with %s leaves the list as it is', async (_, answer) => {
  const inbox = await renderInbox();
  const before = inbox.current.list.data;
  await sandbox.rule({
    path: `${INBOX}/conv-1`,
    method: 'PATCH',
    body: { status: 'success', ...answer },
  });
  await act(
    async () => void (await inbox.current.update.mutateAsync({ id: 'conv-1', payload: {} })),
  );
  // `toBe` asks for the same array. With no data the list is rebuilt with equal content, and React
  // Query's structural sharing keeps the old reference; for an unknown conversation nothing is
  // written.
  expect(inbox.current.list.data).toBe(before);
});

test('an error in an answer with status 200 fails with its own text', async () => {
  const record = jest.spyOn(crashReports, 'recordError');
  await signInAs('bella.buyer@test.example');
  const { result } = await renderHook(() => useConversationById('conv-99'), { wrapper: AppState });
  // `failureReason` is set after the first failed attempt, so the test need not wait for retries
  // to run out.
  await waitFor(() => expect(result.current.failureReason?.message).toBe('Conversation not found'));
  expect(record).toHaveBeenCalledWith(result.current.failureReason, 'fetchConversationById');
});

test('without an account nothing is asked and nothing is unread', async () => {
  const inbox = await renderInbox();
  expect(inbox.current.unread.hasUnreadMessages).toBe(true);
  await sandbox.forgetRequests();
  await act(async () => void store.dispatch(logoutUserSuccess()));
  expect(inbox.current.unread.hasUnreadMessages).toBe(false);

  // With an empty cache an enabled query would have to fetch, so the absence of requests shows
  // that the queries are off.
  queryClient.clear();
  await renderHook(useInbox, { wrapper: AppState });
  expect(await sandbox.requests()).toEqual([]);
});

// Only the count of the user's own side matters. In the last two rows the side is missing, and the
// seller's count decides.
test.each([
  ['buyer', 1, 0, true],
  ['buyer', 0, 1, false],
  ['seller', 0, 1, true],
  ['seller', 1, 0, false],
  [undefined, 0, 1, true],
  [undefined, 1, 0, false],
])('for the side "%s", %i and %i unread messages count: %s', (whoAmI, buyer, seller, isUnread) => {
  // The cast is enough because `checkIsUnread` reads just these three fields.
  const conversation = {
    whoAmI,
    buyerUnreadMessageCount: buyer,
    sellerUnreadMessageCount: seller,
  } as Conversation;
  expect(checkIsUnread(conversation)).toBe(isUnread);
});
