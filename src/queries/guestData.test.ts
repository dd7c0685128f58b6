/** @jest-environment ./jest/sandboxEnvironment.js */
import { waitFor } from '@testing-library/react-native';
import { QueryClient } from '@tanstack/react-query';

import { API_ROUTES } from '@/constants/apiRoutes';
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { keyValueStore } from '@/platform/keyValueStore';
import { store as appStore } from '@/store';
import { leaveSession } from '@/store/session';

import { sandbox, signInAs } from '../../jest/sandbox';
import { migrateUserDataToServer } from './guestData';

/**
 * An absent key reads as null, so toBeNull tells a removed list from one that was stored empty.
 */
const stored = async (name: string) =>
  JSON.parse((await keyValueStore.getItem(STORAGE_KEY_PREFIX + name)) ?? 'null');
const store = (name: string, value: unknown) =>
  keyValueStore.setItem(STORAGE_KEY_PREFIX + name, JSON.stringify(value));
/**
 * A run that resumes also reads these paths with GET, so only the POST requests show what was
 * sent.
 */
const posts = async (path: string) =>
  (await sandbox.requests(path)).filter(({ method }) => method === 'POST');
const sentNames = async () =>
  (await posts(API_ROUTES.SAVED_SEARCHES)).map(({ body }) => (body as { name: string }).name);

const search = (name: string) => ({
  type: 'boats',
  name,
  savedDate: '2020-05-01T00:00:00.000Z',
  search: { path: 'make=Sea+Ray&distance=50mi' },
});
const [BAY, LAKE, SEA] = ['Bay', 'Lake', 'Sea'].map(search);
/**
 * Limited to POST, so that a resumed run can still read the searches that the account holds.
 */
const refuse = (status: number) => ({
  method: 'POST',
  path: API_ROUTES.SAVED_SEARCHES,
  status,
  body: {},
});

beforeEach(async () => {
  await sandbox.reset();
  // The status is cleared too: a leftover "true" would make the next run ask the account first
  // what has arrived.
  for (const name of ['likes', 'search', 'in-update-user-status']) {
    await keyValueStore.removeItem(STORAGE_KEY_PREFIX + name);
  }
  await signInAs('bella.buyer@test.example');
  await sandbox.forgetRequests();
});

test('an empty device sends nothing', async () => {
  await migrateUserDataToServer();
  expect(await sandbox.requests()).toEqual([]);
  // With nothing to send, the run returns before it writes the status, so the key stays absent
  // instead of becoming "false".
  expect(await stored('in-update-user-status')).toBeNull();
});

test('two starts at once send everything once, past records that cannot be read', async () => {
  await store('likes', [{ id: 1001 }, {}, { id: 1002 }]);
  await store('search', [BAY, null, { name: 'Without a path' }, LAKE]);
  // The second call gets the promise of the first. Two separate runs would read the same lists and
  // post them twice.
  await Promise.all([migrateUserDataToServer(), migrateUserDataToServer()]);

  expect((await posts(API_ROUTES.LIKED_BOATS)).map(({ query }) => query)).toEqual([
    expect.stringContaining('boats=1001,1002'),
  ]);
  // Searches are posted in parallel, so either may come first. Both have the same path, which is
  // normalised on the way: make=Sea+Ray&distance=50mi becomes distance=50&make=Sea%20Ray.
  const [first] = await posts(API_ROUTES.SAVED_SEARCHES);
  expect(first!.body).toMatchObject({ type: 'boats', search: 'distance=50&make=Sea%20Ray' });
  expect((await sentNames()).sort()).toEqual(['Bay', 'Lake']);
  expect(await stored('likes')).toEqual([{}]);
  // The null is dropped when the list is read; the record without a path is kept, though it cannot
  // be sent.
  expect(await stored('search')).toEqual([{ name: 'Without a path' }]);
});

test('a search that failed waits on the device for the next start, and none arrives twice', async () => {
  await store('search', [BAY, LAKE, SEA]);
  // One of the three posts fails, so two searches arrive and one stays.
  await sandbox.rule({ ...refuse(500), skip: 1, times: 1 });
  await migrateUserDataToServer();
  expect(await stored('search')).toHaveLength(1);
  expect(await stored('in-update-user-status')).toBe(true);

  // As if the app had ended before it could forget what had arrived.
  await store('search', [BAY, LAKE, SEA]);
  await sandbox.forgetRequests();
  await migrateUserDataToServer();
  // The status is still true, so this run compares type, name and normalised path with what the
  // account holds. Two of the three match, and one is posted.
  expect(await sentNames()).toHaveLength(1);
  expect(await stored('search')).toBeNull();
  expect(await stored('in-update-user-status')).toBe(false);
});

test.each([
  [400, false],
  [422, false],
  [401, true],
  [403, true],
  [408, true],
  [429, true],
])('after the status %i a search is sent again: %s', async (status, isSentAgain) => {
  await store('search', [BAY, { name: 'Without a path' }]);
  await sandbox.rule(refuse(status));
  await migrateUserDataToServer();
  await migrateUserDataToServer();
  // After a 400 or 422 the search is forgotten, so the second run has nothing to post. The other
  // statuses leave it stored, and it is posted once per run.
  expect(await sentNames()).toHaveLength(isSentAgain ? 2 : 1);
  expect(await stored('search')).toContainEqual({ name: 'Without a path' });
});

test('a search that had not arrived when its account was left goes to the next one', async () => {
  await store('search', [BAY]);
  // The delay holds the post open while the account is left, so its failure comes only afterwards.
  await sandbox.rule({ ...refuse(500), delay: 300, times: 1 });
  const run = migrateUserDataToServer();
  await waitFor(async () => expect(await sentNames()).toHaveLength(1));
  await appStore.dispatch(leaveSession(new QueryClient()));
  await run;

  await signInAs('sam.seller@test.example');
  await migrateUserDataToServer();
  // The first Bay is the failed post, the second the one made for the next account.
  expect(await sentNames()).toEqual(['Bay', 'Bay']);
  expect(await stored('search')).toBeNull();
});

test('likes that were refused stop the run, and everything stays', async () => {
  await store('likes', [{ id: 1001 }]);
  await store('search', [BAY]);
  await sandbox.rule({ method: 'POST', path: API_ROUTES.LIKED_BOATS, status: 500, body: {} });
  await migrateUserDataToServer();
  // Likes go first, and their error is not caught within the run as that of a search is. It ends
  // the run before a search is sent or a list rewritten, with the status already true.
  expect(await sentNames()).toEqual([]);
  expect([await stored('likes'), await stored('search')]).toEqual([[{ id: 1001 }], [BAY]]);
  expect(await stored('in-update-user-status')).toBe(true);
});

test('likes that the device fails to read once are still there for the next start', async () => {
  await store('likes', [{ id: 1001 }]);
  await store('search', [BAY]);
  // Taken before the spy replaces it, so that the other keys still reach the real storage.
  const read = keyValueStore.getItem;
  jest
    .spyOn(keyValueStore, 'getItem')
    .mockImplementation((key) =>
      key.endsWith('likes') ? Promise.reject(new Error('busy')) : read(key),
    );
  await migrateUserDataToServer();
  // Restored before the checks, because stored reads through the same getItem.
  jest.restoreAllMocks();
  expect(await sentNames()).toEqual(['Bay']);
  // The failed read counts as an empty list, and the run rewrites the likes only when it found
  // some to send.
  expect(await stored('likes')).toEqual([{ id: 1001 }]);
});
