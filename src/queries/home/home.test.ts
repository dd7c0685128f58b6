/** @jest-environment ./jest/sandboxEnvironment.js */
import { QueryClient } from '@tanstack/react-query';

import { API_ROUTES } from '@/constants/apiRoutes';
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { keyValueStore } from '@/platform/keyValueStore';
import { store } from '@/store';
import { setPopup } from '@/store/slices/boats';

import { sandbox } from '../../../jest/sandbox';
import { getPopupMessage, homeQueryOptions } from '.';

const POPUP = `${STORAGE_KEY_PREFIX}popup`;

beforeEach(sandbox.reset);

test('an announcement shows once on a device', async () => {
  // A record left by an earlier run would hide the announcement from the first call.
  await keyValueStore.removeItem(POPUP);
  const popup = () => store.getState().boats.popupMessage;
  await store.dispatch(getPopupMessage());
  expect(popup()).toMatchObject({ id: 'm1', title: 'Hello', hide: false });

  await store.dispatch(getPopupMessage());
  expect(popup()).toEqual({ hide: true });

  // Makes the popup visible again; otherwise the hide: true of the step before would pass the last
  // check even if a failed request changed nothing.
  store.dispatch(setPopup({ id: 'm1', hide: false }));
  await sandbox.rule({ path: '/message', status: 500, body: {} });
  await store.dispatch(getPopupMessage());
  expect(popup()).toEqual({ hide: true });
});

test('a feed that lacks a part is shown, one that holds nothing has failed', async () => {
  const load = async (body: object) => {
    await sandbox.rule({ path: API_ROUTES.HOME, status: 200, body });
    // A new client for each load holds no cached answer, and without retries the first error is
    // final.
    return new QueryClient().fetchQuery({
      ...homeQueryOptions.home({ lat: '', lon: '' }),
      retry: false,
    });
  };
  await expect(load({})).rejects.toThrow();
  await sandbox.reset();
  // browseByType is present, though empty, and that is enough for the feed to count; the absent
  // boatsNearYou becomes an empty list.
  await expect(load({ browseByType: [] })).resolves.toEqual({ boatsNearYou: [], browseByType: [] });
});
