/*
 * Completes a federated sign-in from the link that ended the hosted page, with the state and
 * verifier that the client had kept in storage. The link's code is exchanged for tokens,
 * `adoptTokens` stores them, and the user read back from storage is reported as a 'signIn' event.
 * A link that does not fit the kept state ends quietly, without an event.
 */
import { AUTH_KEY_PREFIX } from 'aws-amplify/auth/cognito';
import { defaultStorage } from 'aws-amplify/utils';

import { report } from './channel';
import { hostOf } from './hostedPages';
import { configured, storedUser, unlessOutdated } from './service';
import { adoptTokens, storedTokens } from './tokenStorage';

/** Reads what the client kept when it opened the page. It serves one attempt, whatever follows. */
const take = async (name: string) => {
  const key = `${AUTH_KEY_PREFIX}.${configured().userPoolWebClientId}.${name}`;
  const text = await defaultStorage.getItem(key);
  await defaultStorage.removeItem(key);
  return text;
};

/**
 * The verifier proves to the token endpoint that this client began the attempt. The tokens must be
 * adopted before `storedUser` runs, as it reads them from storage.
 */
const redeem = async (code: string, verifier: string) => {
  const { oauth, userPoolWebClientId } = configured();
  const form = new URLSearchParams({
    grant_type: 'authorization_code',
    code,
    client_id: userPoolWebClientId,
    redirect_uri: oauth.redirectSignIn,
    code_verifier: verifier,
  });
  const answer = await fetch(`https://${hostOf(oauth.domain)}/oauth2/token`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    body: form.toString(),
  });
  const { id_token, access_token, refresh_token } = await answer.json();
  await adoptTokens({
    idToken: id_token,
    accessToken: access_token,
    refreshToken: refresh_token,
  });
  return storedUser();
};

export const resumeFederatedSignIn = async (link: string): Promise<void> => {
  // Both are taken before the link is looked at, so even a link that does not match uses them up.
  const [state, verifier] = [await take('oauthState'), await take('oauthPKCE')];
  const { searchParams } = new URL(link);
  const code = searchParams.get('code');
  if (!code || !verifier || !state || searchParams.get('state') !== state) return;
  // Opening the page has cleared the tokens, so any are of a later sign-in.
  if (await storedTokens.loadTokens()) return;
  // `unlessOutdated` clears the stored tokens before it runs `redeem`, so the check for a later
  // sign-in has to come first. If the user cancels meanwhile, it throws and nothing is reported.
  report({ event: 'signIn', data: await unlessOutdated(() => redeem(code, verifier)) });
};
