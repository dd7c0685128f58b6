/** @jest-environment ./jest/sandboxEnvironment.js */
import { waitFor } from '@testing-library/react-native';

import { links } from '@/platform/links';
import { signIn, type SignInConfig, type SignInEvent } from '@/platform/signIn';

/**
 * An address that no account has after a reset, so the sign-up below starts from nothing.
 */
const EMAIL = 'sailor@test.example';
const sandbox = process.env.SANDBOX_URL!;

/**
 * Tells the sandbox how to behave. These calls pass through the same replaced fetch as the
 * client's, so set `losesAnswer` or `stopsHalfWay` after them, or they use the flag up.
 */
const control = (name: string, body: object) =>
  fetch(`${sandbox}/sandbox/${name}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });

/** A browser that follows the hosted page to its end. */
const browse = jest.fn(async (url: string, _redirectUrl: string) => {
  // The redirect leads to an app link, which fetch cannot follow, so it is read from the header
  // instead.
  const page = await fetch(url, { redirect: 'manual' });
  await links.open(page.headers.get('location')!);
});

const config: SignInConfig = {
  region: 'us-east-1',
  userPoolId: 'us-east-1_SANDBOXAB',
  userPoolWebClientId: 'sandboxclient0123456789abc',
  authenticationFlowType: 'USER_PASSWORD_AUTH',
  oauth: {
    domain: sandbox,
    scope: ['email', 'openid'],
    responseType: 'code',
    redirectSignIn: 'quaymart://oauth_login',
    redirectSignOut: 'quaymart://oauth_logout',
    urlOpener: browse,
  },
};

/**
 * Tests replace this array to forget earlier events; the listener looks the variable up on each
 * event and so fills the new one.
 */
let events: SignInEvent[] = [];
const names = () => events.map(({ event }) => event);

/** The next request reaches the service, but its answer does not come back. */
let losesAnswer = false;
/** The next answer has headers, and never a body. */
let stopsHalfWay = false;

// Replaces fetch before `configure`, since `limitRequests` keeps whichever global fetch it finds
// when it is called.
beforeAll(() => {
  const { fetch } = globalThis;
  globalThis.fetch = async (...request) => {
    // The request is completed first, so the service has done its work even when the answer is
    // then withheld.
    const answer = await fetch(...request);
    if (stopsHalfWay) {
      stopsHalfWay = false;
      const body = new ReadableStream({
        // Nothing is ever written to the stream; only the abort ends it. Without this listener,
        // reading the body would wait forever, as the new Response knows nothing of the signal.
        start: (stream) => request[1]?.signal?.addEventListener('abort', () => stream.error()),
      });
      return new Response(body);
    }
    if (!losesAnswer) return answer;
    // Cleared at once, so one request is hit, and a test can tell from the flag that it was.
    losesAnswer = false;
    throw new TypeError('Network request failed');
  };
  signIn.configure(config);
  signIn.on((event) => events.push(event));
});
// Events are emptied last, so that nothing reported during the clean-up counts for the test.
beforeEach(async () => {
  await control('reset', { generated: 0 });
  await signIn.dropLocalSession();
  events = [];
});

test('an account signs in once it is confirmed', async () => {
  await signIn.signUp(EMAIL, 'Passw0rd1', { locale: 'en-US' });
  await expect(signIn.signIn(EMAIL, 'Passw0rd1')).rejects.toMatchObject({
    code: 'UserNotConfirmedException',
  });
  await signIn.confirmSignUp(EMAIL, '123456');
  await signIn.signIn(EMAIL, 'Passw0rd1');

  // The refused attempt is reported as well, while the confirmation leaves no event of its own.
  expect(names()).toEqual(['signUp', 'signIn_failure', 'signIn']);
  expect((await signIn.currentUser()).claims.email).toBe(EMAIL);
});

test('passwords are changed and reset', async () => {
  const email = 'bella.buyer@test.example';
  await signIn.signIn(email, 'Passw0rd1');
  await signIn.changePassword('Passw0rd1', 'Passw0rd2');
  await signIn.forgotPassword(email);
  // A wrong code does not use up the reset: the right one still works afterwards.
  await expect(signIn.forgotPasswordSubmit(email, '000000', 'Passw0rd3')).rejects.toMatchObject({
    code: 'ExpiredCodeException',
  });
  await signIn.forgotPasswordSubmit(email, '123456', 'Passw0rd3');

  await expect(signIn.signIn(email, 'Passw0rd2')).rejects.toMatchObject({
    name: 'NotAuthorizedException',
    message: 'Incorrect username or password.',
  });
  await expect(signIn.signIn(email, 'Passw0rd3')).resolves.toMatchObject({ claims: { email } });
});

test('an answer that cannot be read is told in words for the user', async () => {
  // Status 200 with an empty object: the request succeeds, but there are no tokens in it.
  await control('rules', { target: 'InitiateAuth', times: 1, status: 200, body: {} });
  const signingIn = signIn.signIn('bella.buyer@test.example', 'Passw0rd1');
  await expect(signingIn).rejects.toThrow('Something went wrong');
});

test('a password that was changed without an answer counts as changed', async () => {
  const email = 'bella.buyer@test.example';
  await signIn.signIn(email, 'Passw0rd1');
  losesAnswer = true;
  await signIn.changePassword('Passw0rd1', 'Passw0rd2');
  // Shows that a request really lost its answer; otherwise the change would have succeeded in the
  // ordinary way and proved nothing.
  expect(losesAnswer).toBe(false);
  // The old password is now wrong, so the service did carry out the first change.
  await expect(signIn.changePassword('Passw0rd1', 'Passw0rd2')).rejects.toThrow('Incorrect');
});

test('a password that was reset without an answer counts as reset, and signs nobody in', async () => {
  const email = 'bella.buyer@test.example';
  const reset = () => signIn.forgotPasswordSubmit(email, '123456', 'Passw0rd2');
  // `skip: 1` lets the first confirmation through to the service; the later ones are answered as
  // if the code were spent.
  await control('rules', {
    target: 'ConfirmForgotPassword',
    skip: 1,
    status: 400,
    body: { __type: 'ExpiredCodeException', message: 'Invalid code provided.' },
  });
  losesAnswer = true;
  await reset();
  // Pressed again, as after a request that found no network at all.
  await reset();
  expect(names()).toEqual(['forgotPasswordSubmit', 'forgotPasswordSubmit']);
  // Both calls succeeded, yet neither may leave a session behind.
  await expect(signIn.currentUser()).rejects.toThrow('The user is not authenticated');

  losesAnswer = true;
  // `catch(String)` handles the rejection at once and keeps its text for the check further down.
  const late = reset().catch(String);
  // Signing in earlier could let Sam's request take the flag and lose its answer in place of the
  // reset's.
  await waitFor(() => expect(losesAnswer).toBe(false));
  await signIn.signIn('sam.seller@test.example', 'Passw0rd1');
  expect(await late).toContain('Invalid code');
  // The reset that ended late has left the later user's session alone.
  expect((await signIn.currentUser()).claims.email).toBe('sam.seller@test.example');
});

test('an account that has to reset its password is told so', async () => {
  const body = { __type: 'PasswordResetRequiredException', message: 'Password reset required' };
  // Without `times`, the rule holds for repeated attempts too, until the next reset.
  await control('rules', { target: 'InitiateAuth', status: 400, body });
  const signingIn = signIn.signIn('bella.buyer@test.example', 'Passw0rd1');
  await expect(signingIn).rejects.toThrow('Please reset your password.');
});

test('a renewal whose answer stops half way ends, and the next one succeeds', async () => {
  const email = 'bella.buyer@test.example';
  // A negative lifetime issues tokens that have already expired, so the next use has to renew
  // them.
  await control('session', { email, lifetime: -60 });
  await signIn.signIn(email, 'Passw0rd1');
  // Switched on before the renewal, so that its time limit runs on the fake clock. `advanceTimers`
  // keeps that clock moving with real time as well.
  jest.useFakeTimers({ advanceTimers: true });
  stopsHalfWay = true;
  const renewal = signIn.currentSession().catch(String);
  // The network is real, so time moves in small steps until the headers have arrived.
  while (stopsHalfWay) await jest.advanceTimersByTimeAsync(100);
  // 20,000 ms exceeds the limit of 18,000 ms: the request is aborted, the stream fails and
  // `askInTime` throws `noAnswer()`.
  await jest.advanceTimersByTimeAsync(20_000);
  jest.useRealTimers();
  expect(await renewal).toContain('NoAnswer');
  await expect(signIn.currentSession()).resolves.toHaveProperty('idToken');
});

test('an expired session is renewed; without an answer the user stays, without rights not', async () => {
  const email = 'bella.buyer@test.example';
  await control('session', { email, lifetime: -60 });
  const old = await signIn.signIn(email, 'Passw0rd1');
  events = [];

  // One renewal gets no answer: the stored user is returned with the old token, and no failure is
  // reported.
  await control('rules', { path: '/cognito/', times: 1, drop: true });
  expect((await signIn.currentUser()).idToken).toBe(old.idToken);
  expect(names()).toEqual([]);

  await control('session', { email, lifetime: 3600 });
  // The answer takes 4 seconds. `currentUser` returns the old token without it, whereas
  // `currentSession` comes back with a new one.
  await control('rules', { path: '/cognito/', times: 1, delay: 4000 });
  expect((await signIn.currentUser()).idToken).toBe(old.idToken);
  expect((await signIn.currentSession()).idToken).not.toBe(old.idToken);
  // A set, because the number of renewals reported is left open here.
  expect(new Set(names())).toEqual(new Set(['tokenRefresh']));

  await control('session', { email, lifetime: -60 });
  await signIn.signIn(email, 'Passw0rd1');
  // Now the service refuses the renewal, which, unlike silence, costs the user the session.
  await control('session', { email, revoke: true });
  events = [];
  await expect(signIn.currentUser()).rejects.toThrow('The user is not authenticated');
  expect(names()).toEqual(['tokenRefresh_failure']);
});

test('signing out ends the sessions of all devices and is reported once', async () => {
  const { refreshToken } = await signIn.signIn('bella.buyer@test.example', 'Passw0rd1');
  await signIn.globalSignOut();

  expect(names()).toEqual(['signIn', 'signOut']);
  await expect(signIn.currentUser()).rejects.toThrow('The user is not authenticated');
  // Asks the service directly with the old refresh token, since this device has already forgotten
  // it.
  const renewal = () =>
    fetch(`${sandbox}/cognito/`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/x-amz-json-1.1',
        'X-Amz-Target': 'AWSCognitoIdentityProviderService.GetTokensFromRefreshToken',
      },
      body: JSON.stringify({ RefreshToken: refreshToken }),
    });
  // Repeated until refused, so the test does not rely on the service being done when
  // `globalSignOut` resolves.
  await waitFor(async () => expect((await renewal()).status).toBe(400));
});

describe('the hosted page', () => {
  test('signs a Google user in with code and proof key', async () => {
    await control('hosted', { mode: 'auto' });
    await signIn.federatedSignIn('Google');

    expect(names()).toEqual(['signIn']);
    expect((await signIn.currentUser()).claims).toMatchObject({
      email: 'gil.google@test.example',
      identities: [{ providerName: 'Google' }],
    });

    await signIn.globalSignOut();
    // The first call to `browse` was the sign-in page; the last one has to be the logout page.
    expect(browse).toHaveBeenLastCalledWith(
      expect.stringContaining('/logout?'),
      'quaymart://oauth_logout',
    );
  });

  test('reports a refusal, and nothing when the user closes the browser', async () => {
    await control('hosted', { mode: 'deny' });
    await expect(signIn.federatedSignIn('Google')).rejects.toThrow();
    expect(names()).toEqual(['signIn_failure']);

    events = [];
    // The browser ends without opening any link, as when the user closes it.
    browse.mockResolvedValueOnce();
    await signIn.federatedSignIn('Google');
    expect(names()).toEqual([]);
  });

  test('a link that starts the app signs in once, never over a later user, and may be refused', async () => {
    await control('hosted', { mode: 'auto' });
    /** As far as the link back, which the app did not live to see. */
    const linkBack = async () => {
      // Forgets earlier calls, so that `calls[0]` below is the page opened here.
      browse.mockClear();
      // A promise that never settles keeps the sign-in pending, and the link is fetched without
      // being opened.
      browse.mockReturnValueOnce(new Promise(() => {}));
      void signIn.federatedSignIn('Google');
      await waitFor(() => expect(browse).toHaveBeenCalled());
      const page = await fetch(browse.mock.calls[0]![0], { redirect: 'manual' });
      return page.headers.get('location')!;
    };
    const refused = await linkBack();
    await control('rules', { path: '/oauth2/token', times: 1, status: 400, body: {} });
    await expect(signIn.resumeFederatedSignIn(refused)).rejects.toThrow();
    // The rule was for one request, so a second exchange would not meet it; the used link is
    // ignored instead.
    await signIn.resumeFederatedSignIn(refused);
    expect(names()).toEqual([]);

    // This sign-in began before Bella's, so its link must not replace her.
    const late = await linkBack();
    await signIn.signIn('bella.buyer@test.example', 'Passw0rd1');
    await signIn.resumeFederatedSignIn(late);
    expect((await signIn.currentUser()).claims.email).toBe('bella.buyer@test.example');

    // Here Bella is already signed in when the page is opened, so this later sign-in does replace
    // her.
    await signIn.resumeFederatedSignIn(await linkBack());
    expect(names()).toEqual(['signIn', 'signIn']);
    expect((await signIn.currentUser()).claims.email).toBe('gil.google@test.example');
  });
});
