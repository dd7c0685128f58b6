import type { App } from './app.ts';

const CLIENT_ID = 'sandboxclient0123456789abc';
const USER_RECORD = '40316e8b-a94b-414f-9db0-af1deb347985_auth';

/** Leaves on the device what an earlier sign-in of a sandbox account would have left. */
export async function storeAccount(app: App, email = 'bella.buyer@test.example') {
  const answer = await app.page.request.post(`${app.sandbox.url}/cognito/`, {
    headers: {
      'Content-Type': 'application/x-amz-json-1.1',
      'X-Amz-Target': 'AWSCognitoIdentityProviderService.InitiateAuth',
    },
    data: JSON.stringify({
      AuthFlow: 'USER_PASSWORD_AUTH',
      ClientId: CLIENT_ID,
      AuthParameters: { USERNAME: email, PASSWORD: 'Passw0rd1' },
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
  const user = `${client}.${email.replace('@', '_')}`;
  const entries = {
    [USER_RECORD]: JSON.stringify(record),
    [`${client}.LastAuthUser`]: email,
    [`${user}.idToken`]: IdToken,
    [`${user}.accessToken`]: AccessToken,
    [`${user}.refreshToken`]: RefreshToken,
    [`${user}.clockDrift`]: '0',
  };
  await app.page.addInitScript((stored) => {
    if (localStorage.length > 0) return;
    for (const [key, text] of Object.entries(stored)) localStorage.setItem(`secure:${key}`, text);
  }, entries);
}
