import { act } from '@testing-library/react-native';

import { PROVIDERS } from '@/constants/providers';
import { signIn } from '@/platform/signIn';
import { http, store } from '@/store';
import { authSuccess, logoutUserSuccess } from '@/store/slices/auth';

import type { SeenRequest } from '../sandbox/http/requestLog';

/** In act(), because the screen under test gets its own answers while the test waits for this one. */
const call = (method: string, path: string, body?: object) =>
  act(async () => {
    const answer = await fetch(`${process.env.SANDBOX_URL}/sandbox/${path}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    return answer.text();
  });

/** The sandbox's switches. */
export const sandbox = {
  reset: () => call('POST', 'reset', { generated: 0 }),
  /** Lets matching requests fail, wait or answer otherwise. */
  rule: (rule: object) => call('POST', 'rules', rule),
  requests: async (path?: string): Promise<SeenRequest[]> => {
    const all: SeenRequest[] = JSON.parse(await call('GET', 'requests'));
    return path ? all.filter((request) => request.path === path) : all;
  },
  forgetRequests: () => call('DELETE', 'requests'),
};

/** Signs one of the sandbox's people in: at the service, in the store and on the client. */
export const signInAs = async (email: string): Promise<void> => {
  signIn.configure({
    region: 'us-east-1',
    userPoolId: 'us-east-1_SANDBOXAB',
    userPoolWebClientId: 'sandboxclient0123456789abc',
    authenticationFlowType: 'USER_PASSWORD_AUTH',
    oauth: {
      domain: process.env.SANDBOX_URL!,
      scope: ['email', 'openid'],
      responseType: 'code',
      redirectSignIn: 'quaymart://oauth_login',
      redirectSignOut: 'quaymart://oauth_logout',
      urlOpener: async () => {},
    },
  });
  const { idToken, accessToken, refreshToken } = await signIn.signIn(email, 'Passw0rd1');
  const provider = PROVIDERS.COGNITO;
  http.setToken(idToken);
  http.setHeader('x-auth-provider', provider);
  store.dispatch(
    authSuccess({
      user: { email },
      idToken,
      authToken: accessToken,
      refreshToken,
      provider,
      deviceID: 'device',
    }),
  );
};

export const signInAsGuest = (): void => {
  store.dispatch(logoutUserSuccess());
  store.dispatch(
    authSuccess({
      user: { email: 'guest' },
      idToken: 'guest',
      authToken: '',
      refreshToken: '',
      provider: PROVIDERS.GUEST,
      deviceID: 'device',
    }),
  );
};
