/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { toastQueue } from '@/lib/toast';
import { testDoor } from '@/platform/testDoor';
import { store } from '@/store';
import { getLocationPermissionSuccess } from '@/store/slices/app';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox } from '../../../jest/sandbox';
import { useOnboardingLocation } from './useOnboardingLocation';

const LOCATION = API_ROUTES.LOCATION;
const start = (zip = '') => renderHook(() => useOnboardingLocation(zip), { wrapper: AppState });

// The store outlives a single test, so the position is set again each time; one of the tests below
// blanks it.
beforeEach(async () => {
  await sandbox.reset();
  queryClient.clear();
  store.dispatch(getLocationPermissionSuccess({ lat: 25.77, long: -80.19 }));
});

test('a stored zip shows its place, which an edit takes away at once', async () => {
  const { result } = await start('02108');
  expect(result.current.isSubmitButtonVisible).toBe(true);
  await waitFor(() => expect(result.current.currentLocation).toBe('Boston, MA'));
  // Four digits make no complete ZIP, so the submit button has to go along with the place.
  await act(() => result.current.formatZipCode('0210'));
  expect(result.current).toMatchObject({ currentLocation: '', isSubmitButtonVisible: false });
  // One request in all: the shortened ZIP must not cause a lookup of its own.
  expect(await sandbox.requests(LOCATION)).toHaveLength(1);
});

test('a zip whose place could not be had is looked up again', async () => {
  // The rule applies once, so the first lookup fails and the second can succeed.
  await sandbox.rule({ path: LOCATION, times: 1, status: 500, body: {} });
  const { result } = await start('02108');
  // Without this wait, the empty place could just mean that the answer was still on its way.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(result.current.currentLocation).toBe('');
  // Leaving the ZIP and returning to it makes the query switch keys and back, which gives the
  // failed lookup another chance.
  await act(() => result.current.formatZipCode('0210'));
  await act(() => result.current.formatZipCode('02108'));
  await waitFor(() => expect(result.current.currentLocation).toBe('Boston, MA'));
});

test('a zip that comes as a number has five digits again', async () => {
  // As a number, 02108 loses its leading zero and arrives as 2108; it has to be padded before it
  // counts as complete.
  const body = { city: 'Boston', state: 'MA', zipcode: 2108 };
  await sandbox.rule({ path: LOCATION, status: 200, body });
  const { result } = await start();
  await act(() => result.current.onUseMyLocation());
  await waitFor(() => expect(result.current.currentZip).toBe('02108'));
  expect(result.current.isSubmitButtonVisible).toBe(true);
});

test('a position that is found after the user began to type changes nothing', async () => {
  // The delay keeps the lookup running while the user types. Typing resets the mutation, after
  // which the onSuccess given to mutate is no longer called.
  await sandbox.rule({ path: LOCATION, delay: 300, times: 1 });
  const { result } = await start();
  await act(() => result.current.onUseMyLocation());
  await act(() => result.current.formatZipCode('021'));
  // The count falls to 0 once the late answer is in, so the check below comes after the moment at
  // which it could have overwritten the field.
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(result.current).toMatchObject({ currentZip: '021', currentLocation: '' });

  // A new press still works, since the reset only let go of the earlier lookup.
  await act(() => result.current.onUseMyLocation());
  await waitFor(() => expect(result.current.currentLocation).toBe('Miami, FL'));
  expect(result.current.isSubmitButtonVisible).toBe(true);
});

test('a position that the device has yet to find is waited for', async () => {
  const [latitude, longitude] = [25.77, -80.19];
  // Empty strings stand for a position that is not known yet; the hook then asks the location
  // service, for which testDoor provides one.
  store.dispatch(getLocationPermissionSuccess({ lat: '', long: '' }));
  testDoor.set('position', { coords: { latitude, longitude } });
  const { result } = await start();
  await act(() => result.current.onUseMyLocation());
  await waitFor(() => expect(result.current.currentLocation).toBe('Miami, FL'));
});

test('a position that leads to no place is said to', async () => {
  await sandbox.rule({ path: LOCATION, status: 404, body: { message: 'No such place' } });
  const { result } = await start();
  await act(() => result.current.onUseMyLocation());
  await waitFor(() => expect(toastQueue.first()?.text1).toMatch('Unable to find your location'));
  // The ZIP is set only from a place that has one, so the field stays as it was.
  expect(result.current.currentZip).toBe('');
});
