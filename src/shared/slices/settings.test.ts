/*
 * Runs the settings actions against a real store and the key-value store of the test platform. A
 * second store on the same storage stands for the next start of the app. Each test begins without
 * a stored record, and failures set through testDoor are undone after it.
 */
import { keyValueStore } from '@/platform/keyValueStore';
import { testDoor } from '@/platform/testDoor';
import { Systems } from '@/shared/constants/units';
import { configureStore } from '@/store/configureStore';
import { createHttpClient } from '@/utils/http';
import { initSettings, updateSettings } from './settings';

/**
 * Spelled out instead of built from the prefix constant, so a changed prefix, which would lose
 * sight of units already stored, makes these tests fail.
 */
const KEY = '40316e8b-a94b-414f-9db0-af1deb347985:settings';
const newStore = () => configureStore({}, createHttpClient({ baseURL: 'http://localhost' }));
const stored = async () => JSON.parse((await keyValueStore.getItem(KEY))!);

beforeEach(() => keyValueStore.removeItem(KEY));
afterEach(() => testDoor.reset());

test('the units are Imperial until others are chosen, and come back at the next start', async () => {
  const { dispatch, getState } = newStore();
  await dispatch(initSettings());
  expect(getState().settings).toMatchObject({ settings: Systems.Imperial, isInitialized: true });
  await dispatch(updateSettings(Systems.Metric));

  // A new store shares no state with the first, so Metric can reach it only through storage.
  const next = newStore();
  await next.dispatch(initSettings());
  expect(next.getState().settings.settings).toEqual(Systems.Metric);
});

test('fields that a stored record lacks are Imperial', async () => {
  // Leaves out range to imitate an older record; the Imperial 'mi' must fill the gap while the
  // other fields stay Metric.
  const { range: _range, ...older } = Systems.Metric;
  await keyValueStore.setItem(KEY, JSON.stringify(older));
  const { dispatch, getState } = newStore();
  await dispatch(initSettings());
  expect(getState().settings.settings).toEqual({ ...Systems.Metric, range: 'mi' });
  expect(await stored()).toEqual({ ...Systems.Metric, range: 'mi' });
});

test('what cannot be read or saved changes nothing', async () => {
  await keyValueStore.setItem(KEY, 'no record');
  const { dispatch, getState } = newStore();
  await dispatch(initSettings());
  expect(getState().settings).toMatchObject({
    settings: Systems.Imperial,
    isInitialized: false,
    message: "couldn't initialize settings",
  });
  // The unreadable text stays, because parsing fails before anything is written.
  expect(await keyValueStore.getItem(KEY)).toBe('no record');

  // Reading still works here; the failure hits the save, so the units in the state must stay
  // Imperial.
  testDoor.fail('device.keyValueStore.setItem');
  await dispatch(updateSettings(Systems.Metric));
  expect(getState().settings).toMatchObject({
    settings: Systems.Imperial,
    message: "Couldn't Update Settings.",
  });
});
