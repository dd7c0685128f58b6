/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, render, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { signIn, type SignedInUser } from '@/platform/signIn';
import { testDoor } from '@/platform/testDoor';
import { http, store } from '@/store';
import { signInUser } from '@/store/session';
import { logoutUserSuccess } from '@/store/slices/auth';

import { AppState } from '../../../jest/AppState';
import { sandbox, signInAs } from '../../../jest/sandbox';
import { AppInitializer } from './AppInitializer';

// Checks that the home page is requested while the renewal of the session is still pending. The
// test signs a user in, clears the login state and the token, and makes currentUser wait on a
// promise it controls before it renders AppInitializer. Both home requests must be seen before
// that promise resolves, and only afterwards may the store say that the user is logged in.
test('the home page of a known user does not wait for the renewal of the session', async () => {
  await signInAs('bella.buyer@test.example');
  const user = await signIn.currentUser();
  await act(() => store.dispatch(signInUser({ ...user, provider: 'COGNITO' })));
  store.dispatch(logoutUserSuccess());
  http.setToken(undefined);
  // Leaves out the requests of the sign-in above, so that the two counted below come from the
  // start-up.
  await sandbox.forgetRequests();

  testDoor.set('permissions.location', 'granted');
  testDoor.set('position', { coords: { latitude: 25.8, longitude: -80.2 } });
  // The mock below puts the promise's resolve function here, which lets the test decide when
  // currentUser answers.
  let renew = (_user: SignedInUser) => {};
  jest.spyOn(signIn, 'currentUser').mockReturnValue(new Promise((resolve) => (renew = resolve)));
  await render(<AppInitializer onAppInitializedEnded={() => {}} />, { wrapper: AppState });

  const asked = () => sandbox.requests(API_ROUTES.HOME);
  await waitFor(async () => expect(await asked()).toHaveLength(2));
  const [first, second] = await asked();
  expect([first!.query, second!.query]).toEqual([
    expect.not.stringContaining('lat'),
    expect.stringContaining('lat=25.8&lon=-80.2'),
  ]);
  // An expired token would be refused, and end the session.
  expect(first!.headers).not.toHaveProperty('authorization');
  // Still false at this point, so neither request waited for the renewal.
  expect(store.getState().auth.isLoggedIn).toBe(false);
  await act(async () => renew(user));
  await waitFor(() => expect(store.getState().auth.isLoggedIn).toBe(true));
});
