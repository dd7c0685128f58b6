/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { API_ROUTES } from '@/constants/apiRoutes';
import { crashReports } from '@/platform/crashReports';
import { secureStore } from '@/platform/secureStore';
import { signIn } from '@/platform/signIn';
import { testDoor } from '@/platform/testDoor';
import { userQueryOptions } from '@/queries/user';
import { http, store } from '@/store';
import { getUserSession, leaveSession, syncDeviceIdentifiers, useAuth } from '@/store/session';
import type { AuthOperations } from '@/store/session';
import { setUserPendingActions } from '@/store/slices/app';
import { initialAuth, logoutUserSuccess } from '@/store/slices/auth';
import { beginSearch } from '@/store/slices/search';
import { isOfFormerUser } from '@/utils/http';

import { AppState, queryClient } from '../../../../jest/AppState';
import { sandbox } from '../../../../jest/sandbox';
import { AuthProvider } from './AuthProvider';

const BELLA = 'bella.buyer@test.example';
const SAM = 'sam.seller@test.example';
const PASSWORD = 'Passw0rd1';

/**
 * Set anew before each test from the hook rendered under AuthProvider, so the tests drive the same
 * operations a screen would.
 */
let auth: AuthOperations;

const session = () => store.getState().auth;
/**
 * Checks both sides: the store must hold the user, and the user query must answer with the same
 * address.
 */
const userArrived = async (email: string) => {
  await waitFor(() =>
    expect(session()).toMatchObject({ isLoggedIn: true, shouldRedirect: true, user: { email } }),
  );
  const user = await queryClient.fetchQuery(userQueryOptions.user());
  expect(user.username).toBe(email);
};
const reports = () => testDoor.calls('firebase.recordError').map(({ args }) => String(args));
/**
 * The whole slice is compared, so anything left over from the former user fails the test.
 */
const signedOut = () => waitFor(() => expect(session()).toEqual({ ...initialAuth, success: true }));
const control = (name: string, body: object) =>
  fetch(`${process.env.SANDBOX_URL}/sandbox/${name}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
const pause = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
/** As the app does when it starts: with what the device has stored, and nothing else. */
const restart = async () => {
  // Clears the store's session, the token and the provider header but not the device's storage, so
  // getUserSession has to rebuild all of them from what was stored.
  await act(async () => store.dispatch(logoutUserSuccess()));
  http.setToken(undefined);
  http.setHeader('x-auth-provider', undefined);
  await act(() => store.dispatch(getUserSession()));
};

// The order matters. The sandbox and testDoor are reset first, so that rendering and signing out
// meet a fresh server and device. The store and the query client are shared between tests, so
// leaveSession clears what the last one left before getUserSession runs as it does at a start.
beforeEach(async () => {
  jest.restoreAllMocks();
  await sandbox.reset();
  testDoor.reset();
  testDoor.set('appInstanceId', 'instance-1');
  testDoor.set('iterableDeviceId', 'device-1');
  const { result } = await renderHook(useAuth, {
    wrapper: ({ children }) => (
      <AppState>
        <AuthProvider>{children}</AuthProvider>
      </AppState>
    ),
  });
  auth = result.current!;
  await act(() => store.dispatch(leaveSession(queryClient)));
  await act(() => store.dispatch(getUserSession()));
});

test('a new account is confirmed, signed in, and its device reported once', async () => {
  const email = 'new.sailor@test.example';
  await act(() => auth.signUp(email, PASSWORD));
  expect(session().user.email).toBe(email);
  await act(() => auth.verifyUser(email, '123456'));
  await userArrived(email);

  // Hides the outer helper of the same name: this one lists the bodies that reached the server.
  const reports = async () =>
    (await sandbox.requests(API_ROUTES.DEVICE_IDENTIFIERS)).map(({ body }) => body);
  const installation = { ga_instance_id: 'instance-1', iterable_device_id: 'device-1' };
  await waitFor(async () => expect(await reports()).toEqual([installation]));

  await restart();
  // Neither the restart nor this direct call may send identifiers that were already reported.
  await syncDeviceIdentifiers(http, email);
  expect(await reports()).toHaveLength(1);

  testDoor.set('iterableDeviceId', 'device-2');
  await sandbox.rule({ path: API_ROUTES.DEVICE_IDENTIFIERS, times: 1, status: 202, body: {} });
  // The single 202 answer does not count as reported. The first call sends and gets the 202, the
  // second sends again and is accepted, the third has nothing left to send: three calls, two
  // requests.
  for (let start = 0; start < 3; start += 1) await syncDeviceIdentifiers(http, email);
  const replaced = { ...installation, iterable_device_id: 'device-2' };
  expect(await reports()).toEqual([installation, replaced, replaced]);
});

test('a Google user signs in through the hosted page', async () => {
  await control('hosted', { mode: 'auto' });
  await act(() => auth.socialSignIn('Google'));
  await userArrived('gil.google@test.example');
  // The provider must reach both the session and the header sent with later requests.
  expect(session().provider).toBe('Google');
  expect(http.defaults.headers).toMatchObject({ 'x-auth-provider': 'Google' });
});

test('a refused sign-in that waits for its code is completed with the typed password', async () => {
  const email = 'una.pending@test.example';
  // A code sent before is still valid.
  await sandbox.rule({
    target: 'ResendConfirmationCode',
    status: 400,
    body: { __type: 'CodeDeliveryFailureException', message: 'Unable to deliver the message.' },
  });
  // The failed resending must not hide why the sign-in was refused, since this code is what tells
  // the caller that the account waits for confirmation.
  await act(() =>
    expect(auth.signIn(email, PASSWORD)).rejects.toMatchObject({
      code: 'UserNotConfirmedException',
    }),
  );
  // A wrong code must not use up the remembered password. verifyUser is given none, so the next
  // call can sign in only with the one typed at signIn.
  await expect(auth.verifyUser(email, '000000')).rejects.toThrow();
  await act(() => auth.verifyUser(email, '123456'));
  await userArrived(email);
});

test.each([
  ['a guest', () => auth.guestIn()],
  ['somebody else', () => auth.socialSignIn('Google')],
  ['nobody', () => auth.signOut()],
])("a new account's typed password is forgotten once %s is signed in", async (_who, change) => {
  await control('hosted', { mode: 'auto' });
  const email = 'new.sailor@test.example';
  await act(() => auth.signUp(email, PASSWORD));
  // Each change replaces the account that was waiting, so the code that follows finds no password
  // to sign in with and the user has to type it.
  await act(change);
  await act(() => expect(auth.verifyUser(email, '123456')).rejects.toThrow('Please sign in.'));
});

test('who has forgotten the password is not signed in with the one that was mistyped', async () => {
  const email = 'new.sailor@test.example';
  // The account is created with the mistyped password, so the intended one is refused as
  // incorrect. Asking for a reset then drops the remembered password, and the code alone signs
  // nobody in.
  await act(() => auth.signUp(email, 'Mistyped1'));
  await act(() => expect(auth.signIn(email, PASSWORD)).rejects.toThrow('Incorrect'));
  const code = 'UserNotConfirmedException';
  await act(() => expect(auth.forgotPassword(email)).rejects.toMatchObject({ code }));
  await act(() => expect(auth.verifyUser(email, '123456')).rejects.toThrow('Please sign in.'));
  expect(session().isLoggedIn).toBe(false);
});

test('a refused reset opens the code page only for an account that waits for its code', async () => {
  const code = 'UserNotFoundException';
  await act(() =>
    expect(auth.forgotPassword('nobody@test.example')).rejects.toMatchObject({ code }),
  );

  const message =
    'Cannot reset password for the user as there is no registered/verified email or phone_number';
  const body = { __type: 'InvalidParameterException', message };
  await sandbox.rule({ target: 'ForgotPassword', status: 400, body });
  // This account is already confirmed, so the refusal has to come through with its own code and
  // message instead of being turned into UserNotConfirmedException.
  await act(() =>
    expect(auth.forgotPassword(BELLA)).rejects.toMatchObject({ code: body.__type, message }),
  );
});

test('the session comes back at the next start, and without a network too', async () => {
  await act(() => auth.signIn(BELLA, PASSWORD));
  await userArrived(BELLA);
  const { idToken } = session();

  await restart();
  expect(session()).toMatchObject({ isLoggedIn: true, idToken, user: { email: BELLA } });
  expect(http.defaults.headers).toMatchObject({
    Authorization: idToken,
    'x-auth-provider': 'COGNITO',
  });

  // With the clock a day ahead and the first request to the sign-in service dropped, the stored
  // session must still be accepted: a lost connection is not a refusal.
  const tomorrow = Date.now() + 24 * 60 * 60 * 1000;
  jest.spyOn(Date, 'now').mockReturnValue(tomorrow);
  await sandbox.rule({ path: '/cognito/', times: 1, drop: true });
  await restart();
  expect(session()).toMatchObject({ isLoggedIn: true, promptAuthExpiration: false });

  // Here the server itself refuses the session, so unlike the dropped request this ends it and
  // asks for a new sign-in.
  await control('session', { email: BELLA, revoke: true });
  await restart();
  expect(session()).toMatchObject({
    isLoggedIn: false,
    promptAuthExpiration: true,
    message: 'Unable to retrieve user session on device.',
  });
});

test('an account that is confirmed but not signed in is no success', async () => {
  const email = 'new.sailor@test.example';
  await act(() => auth.signUp(email, PASSWORD));
  // The code is accepted but the sign-in that follows it is refused, so verifyUser must reject
  // rather than report success.
  await sandbox.rule({ target: 'InitiateAuth', status: 400, body: {} });
  await act(() => expect(auth.verifyUser(email, '123456')).rejects.toThrow('Please sign in.'));
});

test('signing out leaves nothing, and late answers bring nothing back', async () => {
  await act(() => auth.signIn(BELLA, PASSWORD));
  await userArrived(BELLA);
  // Both requests leave as the first user and are held back for 400 ms, so that they answer after
  // the sign-out. The profile must not get into the next user's cache, and the 401 must not end
  // the next user's session.
  await sandbox.rule({ path: API_ROUTES.PROFILE, delay: 400, times: 1 });
  await sandbox.rule({ path: API_ROUTES.LIKED_BOATS, delay: 400, status: 401, times: 1 });
  void queryClient.prefetchQuery(userQueryOptions.profile());
  // Turns the expected rejection into a boolean, which is checked once the next user has arrived.
  const late = http.get(API_ROUTES.LIKED_BOATS).catch(isOfFormerUser);
  // Gives both requests time to leave before the sign-out starts.
  await act(() => pause(50));

  const { removeItem } = secureStore;
  // Slower removals stretch the clean-up, so a sign-in that did not wait for it would risk losing
  // what it had just stored.
  jest
    .spyOn(secureStore, 'removeItem')
    .mockImplementation((key) => pause(20).then(() => removeItem(key)));
  // Simulates a mounted screen, which refetches as soon as its data is cleared.
  const stop = store.subscribe(() => {
    // Unsubscribes at the first change, so the refetch happens once and does not trigger itself.
    stop();
    void queryClient.prefetchQuery(userQueryOptions.user());
  });
  await act(async () => {
    store.dispatch(beginSearch({}, { searchTerm: 'bowrider' }));
    store.dispatch(setUserPendingActions({ type: 'likeBoat', payload: { id: 1003 } }));
    // The sign-out arrives as an event from the platform here; the call through auth.signOut
    // follows at the end of the test.
    signIn.report({ event: 'signOut' });
  });
  await signedOut();
  expect(store.getState().search.searchTerm).toBe('');
  await act(() => auth.signIn(SAM, PASSWORD));
  await userArrived(SAM);
  // Waits out the 400 ms delay, so the late answers have arrived before the checks below.
  await act(() => pause(400));

  expect(await late).toBe(true);
  // Neither starting signed out nor signing out is reported as an error.
  expect(reports()).toEqual([]);
  expect(session()).toMatchObject({ promptAuthExpiration: false, user: { email: SAM } });
  expect(await queryClient.fetchQuery(userQueryOptions.profile())).toMatchObject({
    firstname: 'Sam',
  });
  expect(JSON.stringify(queryClient.getQueriesData({}))).not.toMatch(/bella/i);

  await act(() => auth.signOut());
  await signedOut();
  expect(http.defaults.headers).not.toHaveProperty('Authorization');
  expect(http.defaults.headers).not.toHaveProperty('x-auth-provider');
  expect(queryClient.getQueriesData({})).toEqual([]);
  const secrets = testDoor
    .calls('device.secureStore.setItem')
    .map(({ args: [key] }) => String(key));
  // Every key written during the test is read back and must be gone. The lower bound shows that
  // sessions were really stored, so null means removed and not never written.
  expect(secrets.length).toBeGreaterThan(3);
  expect(new Set(await Promise.all(secrets.map(secureStore.getItem)))).toEqual(new Set([null]));
});

test('a sign-in that answers late gives way to a newer choice', async () => {
  // The answer takes 600 ms. The guest signs in after about 100 ms, which settles the older call
  // as Outdated, and the 700 ms pause then lets the late answer arrive and show that it changes
  // nothing.
  const late = { target: 'InitiateAuth', times: 1, delay: 600 };
  await sandbox.rule(late);
  const former = auth.signIn(BELLA, PASSWORD).catch(({ code }) => code);
  await pause(100);
  await act(() => auth.guestIn());
  expect(await former).toBe('Outdated');
  await act(() => pause(700));
  expect(session()).toMatchObject({ isLoggedIn: true, provider: 'guest' });

  await sandbox.rule(late);
  const forgotten = auth.signIn(BELLA, PASSWORD).catch(() => {});
  await pause(100);
  // The rule applies once and was used up by the first sign-in, so this one is answered without
  // delay and overtakes it.
  await act(() => auth.signIn(SAM, PASSWORD));
  await forgotten;
  await act(() => pause(700));
  await userArrived(SAM);
  // The platform's own session must have changed hands too, not just the store.
  expect((await signIn.currentUser()).claims.email).toBe(SAM);
});

test('a sign-up that was left signs nobody in', async () => {
  // The delay keeps the sign-up open while the guest signs in, so its answer comes to a choice
  // that has already been replaced.
  await sandbox.rule({ target: 'SignUp', times: 1, delay: 300 });
  const left = auth.signUp(BELLA, PASSWORD).catch(({ code }) => code);
  await pause(100);
  await act(() => auth.guestIn());
  expect(await left).toBe('Outdated');
  await act(() => pause(400));
  expect(session()).toMatchObject({ isLoggedIn: true, provider: 'guest' });
});

test('a session that has already expired when it arrives is not renewed over and over', async () => {
  // The negative lifetime makes the session expired on arrival, which could set off one renewal
  // after another.
  await control('session', { email: BELLA, lifetime: -60 });
  await act(() => auth.signIn(BELLA, PASSWORD));
  await act(() => pause(500));
  const renewals = await sandbox.requests('/cognito/');
  // A loop would go on sending throughout the 500 ms, while the bound leaves room for the requests
  // of a normal sign-in.
  expect(renewals.length).toBeLessThan(15);
});

test('a sign-up whose answer got lost goes on to the code, a wrong password does not', async () => {
  const email = 'new.sailor@test.example';
  await act(() => auth.signUp(email, PASSWORD));
  // The address is taken in both calls. Only the password the account was created with shows that
  // it is the same person trying again, so that call resolves to true and the other is refused.
  await act(() => expect(auth.signUp(email, 'Mistyped1')).rejects.toThrow('already exists'));
  expect(await act(() => auth.signUp(email, PASSWORD))).toBe(true);
  await act(() => auth.verifyUser(email, '123456'));
  await userArrived(email);
});

test('refused requests ask for a new sign-in once', async () => {
  await act(() => auth.signIn(BELLA, PASSWORD));
  await userArrived(BELLA);
  // Restoring again must not register the handler again.
  await act(() => store.dispatch(getUserSession()));
  await sandbox.rule({ path: API_ROUTES.USER, times: 1, status: 401 });
  const report = jest.spyOn(crashReports, 'recordError');
  // A request that fails for another reason must not ask for a new sign-in; only the 401 below
  // does.
  await act(() => expect(http.get('/app/nobody%40test.example/page')).rejects.toThrow());
  expect(session().promptAuthExpiration).toBe(false);
  await act(() => expect(http.get(API_ROUTES.USER)).rejects.toThrow());

  // The address in the first path must be replaced by an asterisk, so that no user's address gets
  // into a report. Two entries for two failures also show that each is reported once.
  expect(report.mock.calls.map(([, label]) => label)).toEqual([
    'NOT_FOUND /app/*/page',
    'UNAUTHORIZED /secured/user',
  ]);
  expect(session()).toMatchObject({ promptAuthExpiration: true, isLoggedIn: false, idToken: '' });
});

test('what a guest started is done after the sign-in, once, and a refused one leaves the guest', async () => {
  await act(() => auth.guestIn());
  await waitFor(() => expect(session()).toMatchObject({ isLoggedIn: true, provider: 'guest' }));
  expect(Object.keys(session().user)).toEqual(['email']);
  await act(async () =>
    store.dispatch(setUserPendingActions({ type: 'likeBoat', payload: { id: 1001 } })),
  );
  // Neither becoming a guest nor noting the pending like may send a request.
  expect(await sandbox.requests()).toEqual([]);

  // A refused sign-in must not cost the guest the current session, and the pending like has to
  // survive it.
  await act(() => expect(auth.signIn(BELLA, 'Mistyped1')).rejects.toThrow());
  expect(session()).toMatchObject({ isLoggedIn: true, provider: 'guest' });
  await act(() => auth.signIn(BELLA, PASSWORD));
  await act(() => userArrived(BELLA));
  const likes = async () =>
    (await sandbox.requests(API_ROUTES.LIKED_BOATS)).filter(({ method }) => method === 'POST');
  // The list must hold exactly one like, for the boat the guest chose. The action is then cleared,
  // so a later sign-in has nothing to repeat.
  await waitFor(async () => expect(await likes()).toMatchObject([{ query: 'boats=1001' }]));
  expect(store.getState().app.userPendingActions.likeBoat).toBeNull();
});
