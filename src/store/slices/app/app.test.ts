/** @jest-environment ./jest/sandboxEnvironment.js */
import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { keyValueStore } from '@/platform/keyValueStore';
import { testDoor } from '@/platform/testDoor';
import { configureStore } from '@/store/configureStore';
import { createHttpClient } from '@/utils/http';
import { CorvexLoanAPI } from '@packages/financing-client';

import {
  getCorvexRate,
  getLocationPermission,
  getLocationPermissionSuccess,
  resetTracking,
  restoreCorvexRate,
  updateTracking,
} from '.';

/**
 * A new store stands for a restart of the app: its state begins empty, while `keyValueStore` keeps
 * what an earlier store wrote.
 */
const newStore = () => configureStore({}, createHttpClient({ baseURL: 'http://localhost' }));

const RATE = `${STORAGE_KEY_PREFIX}corvex-data-rates`;
const HOUR = 60 * 60 * 1000;

// The stored rate outlives a store, so one left by another test would count as fresh and suppress
// the first request.
beforeEach(async () => {
  testDoor.reset();
  await keyValueStore.removeItem(RATE);
});

test('the financing rate is asked for once a day, over restarts too', async () => {
  CorvexLoanAPI.init({ baseUrl: `${process.env.SANDBOX_URL}/financing` });
  // The spy still calls the real method, so the first rate comes from the sandbox service.
  const asked = jest.spyOn(CorvexLoanAPI, 'getRates');
  // Restoring comes first, as the request is skipped or made by the age of the restored date.
  const startAgain = async () => {
    const store = newStore();
    await store.dispatch(restoreCorvexRate());
    await store.dispatch(getCorvexRate());
    return store.getState().app.corvexData;
  };
  const fetched = await startAgain();
  expect(fetched).toEqual({ rate: 7.49, lastUpdated: expect.any(Date), error: '' });

  const storeRate = (age: number) =>
    keyValueStore.setItem(
      RATE,
      JSON.stringify({ rate: 5, lastUpdated: new Date(Date.now() - age) }),
    );
  // One minute short of a day is floored to 23 hours, which is below 24, so the stored 5 is used
  // without a request.
  await storeRate(24 * HOUR - 60_000);
  expect((await startAgain()).rate).toBe(5);
  expect(asked).toHaveBeenCalledTimes(1);

  // Exactly 24 hours is no longer below the limit, so this start asks again.
  await storeRate(24 * HOUR);
  // An empty list holds no offer and makes the thunk fail, which must leave the stored rate in
  // place beside the error.
  asked.mockResolvedValueOnce([]);
  expect(await startAgain()).toMatchObject({ rate: 5, error: expect.any(Error) });
  // The failed attempt wrote nothing to the device, so the rate there is still a day old and this
  // start asks once more.
  expect((await startAgain()).rate).toBe(7.49);
});

test('a refused location is asked for once, and counts when it is granted later', async () => {
  const store = newStore();
  const state = () => store.getState().app.permissions.location;
  const asked = () => testDoor.calls('device.location.requestPermission').length;

  testDoor.set('permissions.location', 'denied');
  await store.dispatch(getLocationPermission());
  await store.dispatch(getLocationPermission());
  // The second call has to stop at `neverAskAgain`, without another prompt.
  expect(state()).toMatchObject({ enabled: true, available: false, initialized: true });
  expect(store.getState().search.useCurrentLocation).toBeFalsy();
  expect(asked()).toBe(1);

  // The current permission is checked before `neverAskAgain` is considered, so an earlier refusal
  // does not block a later grant.
  testDoor.set('permissions.location', 'granted');
  testDoor.set('position', { coords: { latitude: 25.8, longitude: -80.2 } });
  await store.dispatch(getLocationPermission());
  // The latitude is still empty because the thunk reports the permission without waiting for the
  // position.
  expect(state()).toMatchObject({ available: true, lat: '' });
  expect(store.getState().search.useCurrentLocation).toBe(true);
  // Gives the position lookup, which nobody awaits, a turn to finish.
  await new Promise((resolve) => setTimeout(resolve, 0));
  expect(state()).toMatchObject({ available: true, lat: 25.8, long: -80.2 });

  // Known coordinates stay while a new position is sought.
  await store.dispatch(getLocationPermission());
  expect(state().lat).toBe(25.8);

  // A small move keeps the stored position; a large one replaces it.
  for (const [latitude, kept] of [
    [25.81, 25.8],
    [26.2, 26.2],
  ]) {
    testDoor.set('position', { coords: { latitude, longitude: -80.2 } });
    await store.dispatch(getLocationPermission());
    await new Promise((resolve) => setTimeout(resolve, 0));
    expect(state().lat).toBe(kept);
  }
});

test('a position found while the permission is checked again is kept', async () => {
  testDoor.set('permissions.location', 'granted');
  const store = newStore();
  const checked = store.dispatch(getLocationPermission());
  // Arrives while the thunk still waits for the permission check. The thunk reads the coordinates
  // only after that wait, so it passes on 25.8 and not the empty values from before.
  store.dispatch(getLocationPermissionSuccess({ lat: 25.8, long: -80.2 }));
  await checked;
  expect(store.getState().app.permissions.location.lat).toBe(25.8);
});

test('events count towards the rating prompt again 28 days after it was put off', () => {
  const store = newStore();
  const tracking = () => store.getState().app.global.tracking;
  const pausedSince = (days: number) =>
    resetTracking({ pause: true, neverAsk: false, timePaused: Date.now() / 1000 - days * 86_400 });

  store.dispatch(updateTracking('viewBoat'));
  expect(tracking().viewBoat).toBe(1);
  // 27 days are 2,332,800 seconds, within the pause. The reset itself has put `viewBoat` back from
  // 1 to 0.
  store.dispatch(pausedSince(27));
  store.dispatch(updateTracking('viewBoat'));
  expect(tracking()).toMatchObject({ viewBoat: 0, isPaused: true });
  // At 28 days the first event only lifts the pause and the second is counted, so two events give
  // 1.
  store.dispatch(pausedSince(28));
  store.dispatch(updateTracking('viewBoat'));
  store.dispatch(updateTracking('viewBoat'));
  expect(tracking()).toMatchObject({ viewBoat: 1, isPaused: false });
});
