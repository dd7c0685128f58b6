/*
 * Drives the sandbox's user pool with the real Amplify library, to show that its answers are ones
 * the library understands. All calls go through a replaced fetch that sends the library's requests
 * to the sandbox. The library keeps its session on its own side, so after each test it is signed
 * out and the sandbox is reset.
 */
import { Amplify } from 'aws-amplify';
import {
  confirmResetPassword,
  confirmSignUp,
  fetchAuthSession,
  getCurrentUser,
  resetPassword,
  signIn,
  signOut,
  signUp,
  updatePassword,
} from 'aws-amplify/auth';

import { type Sandbox, startSandbox } from '../server.ts';

const username = 'new.person@test.example';

let sandbox: Sandbox;

const post = (path: string, body: unknown) =>
  fetch(sandbox.url + path, { method: 'POST', body: JSON.stringify(body) });
/**
 * Sends the password itself; the library would otherwise start its SRP exchange.
 */
const signInWith = (password: string, name = username) =>
  signIn({ username: name, password, options: { authFlowType: 'USER_PASSWORD_AUTH' } });

beforeAll(async () => {
  sandbox = await startSandbox({ generated: 0 });
  // The client warns of an endpoint that is not its maker's, so its requests are redirected instead.
  const send = globalThis.fetch;
  // The real fetch was saved beforehand, or the replacement would call itself. Requests already
  // meant for the sandbox keep their address; the others change only the address, while method,
  // headers and body stay as the library made them.
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((url, request) =>
      send(String(url).startsWith(sandbox.url) ? url : `${sandbox.url}/cognito/`, request),
    );
  Amplify.configure({
    Auth: {
      Cognito: {
        userPoolId: 'us-east-1_SANDBOXAB',
        userPoolClientId: 'sandboxclient0123456789abc',
      },
    },
  });
});

// Resetting the sandbox does not clear the tokens that the library holds, and it refuses a new
// sign-in while a user is signed in. Signing out comes first, while the sandbox still knows the
// session.
afterEach(async () => {
  await signOut();
  sandbox.reset();
});

afterAll(() => sandbox.close());

describe('the official client', () => {
  it('signs up, confirms, changes and resets the password', async () => {
    await signUp({
      username,
      password: 'Passw0rd1',
      options: { userAttributes: { locale: 'en' } },
    });
    // An unconfirmed account does not make the sign-in fail: the library resolves with the step
    // that is still to be done.
    expect((await signInWith('Passw0rd1')).nextStep.signInStep).toBe('CONFIRM_SIGN_UP');
    await expect(confirmSignUp({ username, confirmationCode: '111111' })).rejects.toMatchObject({
      name: 'CodeMismatchException',
    });
    await confirmSignUp({ username, confirmationCode: '123456' });

    expect((await signInWith('Passw0rd1')).isSignedIn).toBe(true);
    const { tokens } = await fetchAuthSession();
    expect(tokens?.idToken?.payload.email).toBe(username);
    await updatePassword({ oldPassword: 'Passw0rd1', newPassword: 'Changed2Pass' });
    // Needed before the next attempt, which would otherwise fail for being signed in already and
    // not for the old password.
    await signOut();

    await expect(signInWith('Passw0rd1')).rejects.toMatchObject({ name: 'NotAuthorizedException' });
    await resetPassword({ username });
    const reset = { username, confirmationCode: '123456' };
    // The refusal must not use up the code, since the next call succeeds with the same one.
    await expect(confirmResetPassword({ ...reset, newPassword: 'short' })).rejects.toMatchObject({
      name: 'InvalidPasswordException',
    });
    await confirmResetPassword({ ...reset, newPassword: 'Third3Pass' });
    expect((await signInWith('Third3Pass')).isSignedIn).toBe(true);
  });

  it('refreshes its tokens until they are revoked', async () => {
    const email = 'bella.buyer@test.example';
    await signInWith('Passw0rd1', email);
    const first = await fetchAuthSession();
    // Without forcing, the library would return its stored tokens as long as they are valid, and
    // the sandbox would not be asked.
    const second = await fetchAuthSession({ forceRefresh: true });
    // The two tokens may be issued within the same second and must differ even then.
    expect(second.tokens?.idToken?.toString()).not.toBe(first.tokens?.idToken?.toString());

    await post('/sandbox/session', { email, revoke: true });
    const third = await fetchAuthSession({ forceRefresh: true });
    // The library reports a refused refresh as a session without tokens, not as a rejection.
    expect(third.tokens).toBeUndefined();
  });

  it('signs out everywhere', async () => {
    await signInWith('Passw0rd1', 'bella.buyer@test.example');
    // Copied before signing out, because the library then forgets its tokens.
    const idToken = (await fetchAuthSession()).tokens?.idToken?.toString() ?? '';
    await signOut({ global: true });
    await expect(getCurrentUser()).rejects.toThrow();
    // An issued id token lasts until its end all the same.
    const headers = { Authorization: idToken };
    expect((await fetch(`${sandbox.url}/secured/user`, { headers })).status).toBe(200);
  });
});
