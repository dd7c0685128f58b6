/*
 * Lets a test begin as a guest or with an account already signed in, by filling the page's
 * `localStorage` before the app's own code runs. `storeGuest` and `storeAccount` therefore have to
 * be awaited before the app is opened. `signIn` instead goes through the form on a page that is
 * already open.
 */
import type { Page } from '@playwright/test';

import { type App, expect } from './app.ts';

const PASSWORD = 'Passw0rd1';
const CLIENT_ID = 'sandboxclient0123456789abc';
const USER_RECORD = '40316e8b-a94b-414f-9db0-af1deb347985_auth';

const store = ({ page }: App, entries: Record<string, string>) =>
  page.addInitScript((stored) => {
    // The script runs at every page load. Without this check, a reload would put the old session
    // back over what the app has stored since.
    if (localStorage.length > 0) return;
    for (const [key, text] of Object.entries(stored)) localStorage.setItem(`secure:${key}`, text);
  }, entries);

/** Leaves on the device what an earlier visit as a guest would have left. */
export const storeGuest = (app: App) =>
  store(app, {
    [USER_RECORD]: JSON.stringify({
      user: { email: 'device@device.quaymart.example' },
      idToken: 'guest',
      authToken: 'guest',
      refreshToken: '',
      provider: 'guest',
      deviceID: 'device',
    }),
  });

/** Leaves on the device what an earlier sign-in of a sandbox account would have left. */
export async function storeAccount(app: App, email = 'bella.buyer@test.example') {
  // Signs in at the sandbox directly, so that the stored tokens are ones it has issued.
  const answer = await app.page.request.post(`${app.sandbox.url}/cognito/`, {
    headers: {
      'Content-Type': 'application/x-amz-json-1.1',
      'X-Amz-Target': 'AWSCognitoIdentityProviderService.InitiateAuth',
    },
    data: JSON.stringify({
      AuthFlow: 'USER_PASSWORD_AUTH',
      ClientId: CLIENT_ID,
      AuthParameters: { USERNAME: email, PASSWORD },
    }),
  });
  const { IdToken, AccessToken, RefreshToken } = (await answer.json()).AuthenticationResult;
  const record = {
    user: { email },
    idToken: IdToken,
    authToken: AccessToken,
    refreshToken: RefreshToken,
    provider: 'COGNITO',
    deviceID: 'device',
  };
  const client = `CognitoIdentityServiceProvider.${CLIENT_ID}`;
  // The key holds the address with `_` for `@`, as in `bella.buyer_test.example`, while
  // `LastAuthUser` keeps it unchanged.
  const user = `${client}.${email.replace('@', '_')}`;
  await store(app, {
    [USER_RECORD]: JSON.stringify(record),
    [`${client}.LastAuthUser`]: email,
    [`${user}.idToken`]: IdToken,
    [`${user}.accessToken`]: AccessToken,
    [`${user}.refreshToken`]: RefreshToken,
    [`${user}.clockDrift`]: '0',
  });
}

/** From the first page of the app, or as a guest who is asked to. */
export async function signIn(page: Page, email: string) {
  await page.getByTestId('email_button').click();
  await page.getByTestId('email_input').fill(email);
  await page.getByTestId('password_input').fill(PASSWORD);
  await page.getByTestId('continue_button').click();
  await expect(page.getByTestId('navigation-bar').filter({ visible: true })).toBeVisible();
}
