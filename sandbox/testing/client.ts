import type { Sandbox } from '../server.ts';

export const API_KEY = '0123456789abcdef0123456789abcdef';

/** The caller names what it reads of the answer's body. */
export type Call = <Body>(
  method: string,
  path: string,
  sent?: unknown,
) => Promise<{ status: number; body: Body }>;

/** Calls the sandbox as the app does; with an e-mail address, as that sample account. */
export async function callerOf(sandbox: Sandbox, email?: string): Promise<Call> {
  const token = email && (await idTokenOf(sandbox, email));
  return async (method, path, sent) => {
    const response = await fetch(sandbox.url + path, {
      method,
      headers: { 'Content-Type': 'application/json', ...(token && { Authorization: token }) },
      body: sent === undefined ? undefined : JSON.stringify(sent),
    });
    const text = await response.text();
    return { status: response.status, body: text && JSON.parse(text) };
  };
}

async function idTokenOf({ url }: Sandbox, email: string): Promise<string> {
  const response = await fetch(`${url}/cognito/`, {
    method: 'POST',
    headers: { 'X-Amz-Target': 'AWSCognitoIdentityProviderService.InitiateAuth' },
    body: JSON.stringify({
      AuthFlow: 'USER_PASSWORD_AUTH',
      AuthParameters: { USERNAME: email, PASSWORD: 'Passw0rd1' },
    }),
  });
  return (await response.json()).AuthenticationResult.IdToken;
}
