/*
 * Renders the hook on messages planted in `testDoor` and checks which searches and boats it
 * reports as updated. The first render fetches the messages; a later change of them is seen only
 * after `returnToApp` sets off a refetch. The clock, the planted messages and the query cache are
 * shared, so they are set anew before each test.
 */
import { focusManager } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import type { InAppMessage } from '@/platform/marketing';
import { testDoor } from '@/platform/testDoor';
import { initializeIterable } from '@/utils/marketing';

import { AppState, queryClient } from '../../jest/AppState';
import { useUpdatedSearches } from './updatedSearches';

const DAY_MS = 24 * 60 * 60 * 1000;
const NOW = Date.parse('2026-05-02T12:00:00Z');

/**
 * Unread and created just now unless `more` says otherwise, so a plain message counts as new.
 */
const message = (customPayload: object, more: Partial<InAppMessage> = {}) =>
  ({ customPayload, read: false, createdAt: NOW, ...more }) as InAppMessage;

const renderUpdates = async (...messages: InAppMessage[]) => {
  testDoor.set('inAppMessages', messages);
  const { result } = await renderHook(useUpdatedSearches, { wrapper: AppState });
  // The holder is returned rather than its `current`, which each render replaces.
  return result;
};

const returnToApp = () =>
  act(async () => {
    // Only a change of focus sets off a refetch, so it has to be lost before it is regained.
    focusManager.setFocused(false);
    focusManager.setFocused(true);
  });

// Until the service is initialized, the query answers with empty lists without asking for
// messages.
beforeAll(() => initializeIterable(() => {}));
beforeEach(() => {
  // A fixed clock makes the limit exact: a message aged `DAY_MS` still counts, one a millisecond
  // older does not.
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
  testDoor.reset();
  queryClient.clear();
});

test('a search counts for a day and until it was read, a boat until it was opened', async () => {
  const old = { createdAt: NOW - DAY_MS - 1, read: true };
  // The number 7 and the string '7' become one id. The message with `search_id: 0` names no
  // search, yet its boat 12 counts although the message is old and read. Null and '' name nothing.
  const updates = await renderUpdates(
    message({ search_id: 7 }),
    message({ search_id: '7' }),
    message({ search_id: 'last minute' }, { createdAt: NOW - DAY_MS }),
    message({ search_id: 'too old' }, { createdAt: NOW - DAY_MS - 1 }),
    message({ search_id: 'read' }, { read: true }),
    message({ search_id: 0, listing_id: 12 }, old),
    message({ search_id: null, listing_id: '' }),
  );
  await waitFor(() => expect(updates.current.updatedBoatIds).toEqual(['12']));
  expect(updates.current.updatedSearchIds).toEqual(['7', 'last minute']);
});

test('what was seen is gone at once, and stays away when the app comes back', async () => {
  const updates = await renderUpdates(
    message({ search_id: '7' }),
    message({ search_id: '8' }),
    message({ listing_id: '12' }),
    message({ listing_id: '13' }),
  );
  await waitFor(() => expect(updates.current.updatedSearchIds).toEqual(['7', '8']));

  await act(() => updates.current.markSavedSearchAsRead('7'));
  await act(() => updates.current.markUpdatedBoatAsRead('12'));
  const left = { updatedSearchIds: ['8'], updatedBoatIds: ['13'] };
  expect(updates.current).toMatchObject(left);
  // The refetch reads the messages again, so editing the cache is not enough. For boat 12 even a
  // read mark would not do, because boats are listed from read messages too: its message must be
  // gone.
  await returnToApp();
  expect(updates.current).toMatchObject(left);

  await act(() => updates.current.markAllSavedSearchesAsRead());
  expect(updates.current).toMatchObject({ ...left, updatedSearchIds: [] });
});

test('a new message lights up again what was all seen', async () => {
  const updates = await renderUpdates(message({ search_id: '7' }));
  await waitFor(() => expect(updates.current.updatedSearchIds).toEqual(['7']));
  await act(() => updates.current.markAllSavedSearchesAsRead());

  // The id is the same as before: what was seen is not remembered by id, so a fresh message counts
  // again.
  testDoor.set('inAppMessages', [message({ search_id: '7' })]);
  await returnToApp();
  await waitFor(() => expect(updates.current.updatedSearchIds).toEqual(['7']));
});

test('a service that fails leaves the marks as they are', async () => {
  const updates = await renderUpdates(message({ search_id: '7' }));
  await waitFor(() => expect(updates.current.updatedSearchIds).toEqual(['7']));
  testDoor.fail('iterable');
  // The call must not reject. The messages are read before the cache is edited, so a failure there
  // leaves the list alone.
  await act(() => updates.current.markAllSavedSearchesAsRead());
  expect(updates.current.updatedSearchIds).toEqual(['7']);
});
