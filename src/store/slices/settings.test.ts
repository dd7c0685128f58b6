/*
 * Runs the settings thunks in complete stores and checks the units, the stored record and the
 * searches converted with them. The key-value store outlives each Redux store, so a second
 * newStore acts as the next start of the app. Before each test the record is removed, and after it
 * the test door is reset, so neither stored units nor a forced failure reach the next test.
 */
import { Systems } from '@/constants/units';
import { keyValueStore } from '@/platform/keyValueStore';
import { testDoor } from '@/platform/testDoor';
import { configureStore } from '@/store/configureStore';
import { createHttpClient } from '@/utils/http';
import { BEAM_UNIT, BEAM_VALUE } from '@/utils/search/bodyParams';
import { beginWebSearch, executeSavedSearch, setBodyParams, setQuery } from './search';
import { initSettings, updateSettings } from './settings';

/**
 * Must equal the key that settings.ts builds from its prefix, or the tests would clear and read
 * another record.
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

  const next = newStore();
  await next.dispatch(initSettings());
  expect(next.getState().settings.settings).toEqual(Systems.Metric);
});

test('other units find the same boats, there and back again', async () => {
  const { dispatch, getState } = newStore();
  const range = { lengthMin: '20', lengthMax: '23', draft: '3', distance: '200' };
  const specifications = { [BEAM_VALUE]: { gt: 8.5, lt: 12 }, [BEAM_UNIT]: 'ft' };
  dispatch(setQuery(range));
  dispatch(setBodyParams({ specifications }));

  // Lower bounds round down and upper bounds up: 20 feet are 6.096 meters, so 6.09, and a draft of
  // 3 feet is 0.9144, so 0.92. Rounding 20 feet to 6.10 would lose a boat of exactly that length.
  await dispatch(updateSettings(Systems.Metric));
  expect(getState().search).toMatchObject({
    // Outwards: a boat of 23 feet has 7.0104 meters.
    queryParams: { lengthMin: '6.09', lengthMax: '7.02', draft: '0.92', distance: '322' },
    bodyParams: { specifications: { [BEAM_VALUE]: { gt: 2.59, lt: 3.66 }, [BEAM_UNIT]: 'm' } },
  });
  // 6.09 meters are about 19.98 feet, yet '20' has to come back; otherwise each change of units
  // would widen the range a little more.
  await dispatch(updateSettings(Systems.ImperialUK));
  expect(getState().search).toMatchObject({
    queryParams: range,
    bodyParams: { specifications: { [BEAM_VALUE]: { gt: 8.5, lt: 12 } } },
  });
});

test('a saved search and a link run in the units of the user', async () => {
  const { dispatch, getState } = newStore();
  await dispatch(updateSettings(Systems.Metric));
  const run = (path: string) => {
    dispatch(executeSavedSearch({ path }));
    return getState().search.queryParams;
  };
  // '20-' is a range without an upper end. The distance changes with the length unit: 100 miles
  // are about 161 kilometers.
  const inFeet = run('uom=ft&length=20-&distance=100');
  expect(inFeet).toMatchObject({ lengthMin: '6.09', distance: '161' });
  // The search is already in the user's unit, so its numbers stay as they are.
  const inMeters = run('uom=m&length=6-&distance=100');
  expect(inMeters).toMatchObject({ lengthMin: '6', distance: '100' });

  // The web site writes feet.
  dispatch(beginWebSearch({ lengthMin: '20' }));
  expect(getState().search.queryParams.lengthMin).toBe('6.09');
});

test('fields that a stored record lacks are Imperial', async () => {
  const { range: _range, ...older } = Systems.Metric;
  await keyValueStore.setItem(KEY, JSON.stringify(older));
  const { dispatch, getState } = newStore();
  await dispatch(initSettings());
  expect(getState().settings.settings).toEqual({ ...Systems.Metric, range: 'mi' });
  // Loading also writes the completed record back.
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
  // The text is not JSON, so parsing throws before anything is saved over it.
  expect(await keyValueStore.getItem(KEY)).toBe('no record');

  // Makes the write fail, which has to leave the units in the state as they were.
  testDoor.fail('device.keyValueStore.setItem');
  await dispatch(updateSettings(Systems.Metric));
  expect(getState().settings).toMatchObject({
    settings: Systems.Imperial,
    message: "Couldn't Update Settings.",
  });
});
