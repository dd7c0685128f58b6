/** @jest-environment ./jest/sandboxEnvironment.js */
import { API_ROUTES } from '@/constants/apiRoutes';
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { keyValueStore } from '@/platform/keyValueStore';
import { store } from '@/store';

import { sandbox } from '../../../jest/sandbox';
import { logoutUserSuccess } from './auth';
import { getRecentBoats, saveRecentBoat } from './recentBoats';

/**
 * Must match the key that the thunks build, since the tests write to and read from the device
 * directly.
 */
const RECENTS = `${STORAGE_KEY_PREFIX}recents`;
const stored = async () => JSON.parse((await keyValueStore.getItem(RECENTS))!);
const shown = () => store.getState().boats.recent.map(({ id }) => id);

beforeEach(sandbox.reset);

test('the five boats viewed last are kept, each at its place', async () => {
  // Saving treats unreadable text as an empty list and overwrites it.
  await keyValueStore.setItem(RECENTS, 'no list');
  const media = [
    { mediaType: 'video', uri: 'film' },
    { mediaType: 'image', uri: 'picture' },
  ];
  // One at a time: each save reads the stored list and writes it back, so parallel ones would lose
  // boats. The sixth pushes out boat 1.
  for (const id of [1, 2, 3, 4, 5, 6]) await store.dispatch(saveRecentBoat({ id, media }));
  await store.dispatch(saveRecentBoat({ id: 3, price: '$900', media }));

  expect(shown()).toEqual([6, 5, 4, 3, 2]);
  // The film is skipped for the first photo, and fields without a value vanish in the JSON.
  expect(await stored()).toEqual(
    [6, 5, 4, 3, 2].map((id) => ({ id, media: 'picture', ...(id === 3 && { price: '$900' }) })),
  );

  store.dispatch(logoutUserSuccess());
  expect(shown()).toEqual([]);
});

test('only boats that are gone leave the recently viewed ones', async () => {
  const former = [{ id: 1001 }, null, { id: 1010 }, { id: 1002 }];
  await keyValueStore.setItem(RECENTS, JSON.stringify(former));
  await sandbox.rule({ path: `${API_ROUTES.BOAT}/1002`, drop: true });
  // Holds the check open well beyond the 50 ms below, so the list is seen before any result is in.
  await sandbox.rule({ path: `${API_ROUTES.BOAT}/1001`, delay: 300 });

  const checked = store.dispatch(getRecentBoats());
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(shown()).toEqual([1001, 1010, 1002]);
  // Viewed during the check, so it has no result of its own and must survive the final write.
  await store.dispatch(saveRecentBoat({ id: 1003 }));
  await checked;

  // 1010 is gone and leaves; 1002, whose request was dropped, stays because its fate is unknown.
  expect(shown()).toEqual([1003, 1001, 1002]);
  expect((await stored()).map(({ id }: { id: number }) => id)).toEqual([1003, 1001, 1002]);
});

// Null stands for a missing entry. Empty text is read as an empty JSON string, which is no array,
// hence "corrupted" and not a parse error.
test.each([
  [null, 'no recent boats viewed.'],
  ['null', 'no recent boats viewed.'],
  ['', 'recent boats data is corrupted.'],
  ['{}', 'recent boats data is corrupted.'],
  ['no list', expect.stringContaining('JSON')],
])('what is stored as %j counts as no boats', async (text, message) => {
  await keyValueStore.removeItem(RECENTS);
  if (text !== null) await keyValueStore.setItem(RECENTS, text);
  await store.dispatch(getRecentBoats());
  expect(store.getState().boats).toMatchObject({ recent: [], errors: true, message });
});
