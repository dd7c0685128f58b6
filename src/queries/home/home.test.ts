/** @jest-environment ./jest/sandboxEnvironment.js */
import { keyValueStore } from '@/platform/keyValueStore';
import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { STORAGE_KEY_PREFIX } from '@/shared/constants/storage';
import { saveRecentBoat } from '@/shared/slices/app';
import { setPopup } from '@/shared/slices/boats';
import { store } from '@/store';

import { sandbox } from '../../../jest/sandbox';
import { getPopupMessage, getRecentBoats } from '.';

const RECENTS = `${STORAGE_KEY_PREFIX}recents`;
const POPUP = `${STORAGE_KEY_PREFIX}popup`;
const stored = async () => JSON.parse((await keyValueStore.getItem(RECENTS))!);
const shown = () => store.getState().boats.recent.map(({ id }) => id);

beforeEach(sandbox.reset);

test('only boats that are gone leave the recently viewed ones', async () => {
  await keyValueStore.setItem(RECENTS, JSON.stringify([{ id: 1001 }, { id: 1010 }, { id: 1002 }]));
  await sandbox.rule({ path: `${API_ROUTES.BOAT}/1002`, drop: true });
  await sandbox.rule({ path: `${API_ROUTES.BOAT}/1001`, delay: 300 });

  const checked = store.dispatch(getRecentBoats());
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(shown()).toEqual([1001, 1010, 1002]);
  await store.dispatch(saveRecentBoat({ id: 1003 }));
  await checked;

  expect(shown()).toEqual([1003, 1001, 1002]);
  expect((await stored()).map(({ id }: { id: number }) => id)).toEqual([1003, 1001, 1002]);
});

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

test('an announcement shows once on a device', async () => {
  await keyValueStore.removeItem(POPUP);
  const popup = () => store.getState().boats.popupMessage;
  await store.dispatch(getPopupMessage());
  expect(popup()).toMatchObject({ id: 'm1', title: 'Hello', hide: false });

  await store.dispatch(getPopupMessage());
  expect(popup()).toEqual({ hide: true });

  store.dispatch(setPopup({ id: 'm1', hide: false }));
  await sandbox.rule({ path: '/message', status: 500, body: {} });
  await store.dispatch(getPopupMessage());
  expect(popup()).toEqual({ hide: true });
});
