/*
 * Plays the app's part in the hosted sign-in: asks for authorization with a hashed verifier, reads
 * the code from the redirect and trades it for tokens. The helpers send a correct request by
 * default, and each test changes the one field it is about. The tests share a single sandbox
 * without resetting it, so each obtains its own code.
 */
import { createHash } from 'node:crypto';

import { type Sandbox, startSandbox } from '../server.ts';

/**
 * The authorize request carries just the hash of this text; the text itself follows with the code,
 * which proves that both come from the same client.
 */
const VERIFIER = 'a-verifier-of-more-than-forty-three-characters-0123';
const REDIRECT = 'quaymart://oauth_login';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox({ generated: 0 });
});
afterAll(() => sandbox.close());

/**
 * The fields in `more` come last and replace the defaults. Redirects are not followed, because
 * fetch cannot open the app's own scheme and the tests need the Location header.
 */
async function authorize(more: Record<string, string>) {
  const query = new URLSearchParams({
    redirect_uri: REDIRECT,
    response_type: 'code',
    client_id: 'client',
    identity_provider: 'Google',
    state: 'a+b/c=',
    code_challenge: createHash('sha256').update(VERIFIER).digest('base64url'),
    code_challenge_method: 'S256',
    ...more,
  });
  return fetch(`${sandbox.url}/oauth2/authorize?${query}`, { redirect: 'manual' });
}

async function codeFrom(response: Response): Promise<string> {
  return new URL(response.headers.get('location') ?? '').searchParams.get('code') ?? '';
}

function trade(code: string, verifier = VERIFIER) {
  const body = new URLSearchParams({
    grant_type: 'authorization_code',
    code,
    client_id: 'client',
    redirect_uri: REDIRECT,
    code_verifier: verifier,
  });
  return fetch(`${sandbox.url}/oauth2/token`, { method: 'POST', body });
}

describe('the hosted sign-in page', () => {
  it('gives a code that buys tokens once', async () => {
    // Without an answer in the query the reply is a page to choose on, not a redirect.
    const page = await (await authorize({})).text();
    expect(page).toContain('Continue as Gil Testgoogle');

    const agreed = await authorize({ answer: 'continue' });
    const target = new URL(agreed.headers.get('location') ?? '');
    // The plus, slash and equals sign would be damaged by careless encoding; they must come back
    // unchanged.
    expect(target.searchParams.get('state')).toBe('a+b/c=');
    const code = await codeFrom(agreed);
    const { id_token: idToken } = await (await trade(code)).json();
    const user = await fetch(`${sandbox.url}/secured/user`, {
      headers: { Authorization: idToken },
    });
    expect(await user.json()).toMatchObject({ username: 'gil.google@test.example' });

    // Same code, same verifier: the first trade has used the code up.
    expect((await trade(code)).status).toBe(400);
  });

  it('refuses a wrong verifier and a foreign address', async () => {
    const code = await codeFrom(await authorize({ answer: 'continue' }));
    const refused = await trade(code, 'another');
    expect([refused.status, await refused.json()]).toEqual([400, { error: 'invalid_grant' }]);

    // A foreign address gets a plain 400, with no redirect that could carry a code there.
    const foreign = await authorize({ answer: 'continue', redirect_uri: 'https://evil.example/' });
    expect(foreign.status).toBe(400);
  });

  it('reports a cancelled sign-in', async () => {
    const cancelled = await authorize({ answer: 'cancel' });
    // Checks the raw text, not parsed fields, so the encoding of the state and the order of the
    // fields count as well.
    expect(cancelled.headers.get('location')).toMatch(
      /^quaymart:\/\/oauth_login\?error=access_denied&error_description=.*&state=a%2Bb%2Fc%3D$/,
    );
  });
});
