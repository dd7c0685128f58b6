import { createHmac } from 'node:crypto';

import type { Account } from './account.ts';

export type Use = 'id' | 'access' | 'refresh';

type Claims = {
  sub: string;
  token_use: Use;
  iat: number;
  exp: number;
  /** A serial number, so that all tokens issued so far can be revoked at once. */
  order: number;
};

// The same at every start: a browser stays signed in while the sandbox restarts.
const KEY = 'quaymart sandbox';
const REFRESH_SECONDS = 30 * 24 * 3600;

let lastOrder = 0;

function nextOrder(): number {
  lastOrder = Math.max(lastOrder + 1, Date.now());
  return lastOrder;
}

type Tokens = { idToken: string; accessToken: string; refreshToken: string };

export function issueTokens(account: Account): Tokens {
  const order = nextOrder();
  const iat = Math.floor(Date.now() / 1000);
  const common = { sub: account.sub, iat, exp: iat + account.session.lifetime, order };
  const username = account.provider ? `${account.provider}_${account.sub}` : account.sub;
  return {
    idToken: sign({
      ...common,
      token_use: 'id',
      'cognito:username': username,
      email: account.email,
      name: [account.firstname, account.lastname].filter(Boolean).join(' '),
      picture: '',
      ...(account.provider && {
        identities: [
          { userId: '1', providerName: account.provider, providerType: account.provider },
        ],
      }),
    }),
    accessToken: sign({ ...common, token_use: 'access', username, origin_jti: `${order}` }),
    refreshToken: sign({ ...common, token_use: 'refresh', exp: iat + REFRESH_SECONDS }),
  };
}

/** The claims of a token that is ours, of this use and not past its end. */
export function readToken(token: string | undefined, use: Use): Claims | undefined {
  const [header = '', payload = '', signature, ...more] = (token ?? '').split('.');
  if (more.length > 0 || signature !== signatureOf(`${header}.${payload}`)) return undefined;
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString()) as Claims;
  return claims.token_use === use && claims.exp > Date.now() / 1000 ? claims : undefined;
}

/** Ends the id tokens issued so far. */
export function expireIdTokens({ session }: Account) {
  session.idEnded = nextOrder();
}

export function endRefreshTokens({ session }: Account) {
  session.refreshEnded = nextOrder();
}

function sign(claims: Claims & Record<string, unknown>): string {
  const text = [{ alg: 'HS256', typ: 'JWT' }, claims]
    .map((part) => Buffer.from(JSON.stringify(part)).toString('base64url'))
    .join('.');
  return `${text}.${signatureOf(text)}`;
}

function signatureOf(text: string): string {
  return createHmac('sha256', KEY).update(text).digest('base64url');
}
