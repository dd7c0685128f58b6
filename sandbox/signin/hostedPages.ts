/*
 * Imitates a hosted sign-in with a code and a PKCE challenge for one fixed Google person. The
 * authorize route checks the request, lets the mode or the visitor decide, and stores a grant
 * under a new code that it sends back by redirect. The token route takes that grant out, compares
 * it with the form and issues tokens for the person's account. Both routes share the map of
 * grants, so they must come from the same call.
 */
import { createHash, randomUUID } from 'node:crypto';

import type { Accounts } from '../accounts/accounts.ts';
import { issueTokens } from '../accounts/tokens.ts';
import { failure, redirect } from '../http/answers.ts';
import type { Route } from '../http/types.ts';
import { escapeHtml, htmlPage } from '../pages/html.ts';

/**
 * With 'ask' the visitor chooses on a page; 'auto' and 'deny' decide at once without showing it.
 */
export type HostedMode = 'ask' | 'auto' | 'deny';

const FEDERATED_EMAIL = 'gil.google@test.example';
/**
 * Used just when no account has the address yet, which is settled at the token request and not at
 * sign-in.
 */
const FEDERATED_PERSON = {
  provider: 'Google',
  confirmed: true,
  firstname: 'Gil',
  lastname: 'Testgoogle',
} as const;
const APP_ADDRESS = /^quaymart:\/\/oauth_(login|logout)\/?$/;

/**
 * What the token request has to match: the same address and client, and a verifier whose hash is
 * the challenge.
 */
type Grant = { challenge: string; redirectUri: string; clientId: string };

/** The Google sign-in: a page, a code that works once, and tokens for it. */
export function hostedPageRoutes(accounts: Accounts, mode: () => HostedMode): Route[] {
  const grants = new Map<string, Grant>();

  return [
    {
      method: 'GET',
      path: '/oauth2/authorize',
      handler: ({ rawQuery }) => {
        const asked = new URLSearchParams(rawQuery);
        const redirectUri = asked.get('redirect_uri') ?? '';
        const challenge = asked.get('code_challenge') ?? '';
        // Checked first, because the outcomes below send the browser to this address.
        if (!isOurAddress(redirectUri)) return failure(400, 'redirect_mismatch');
        if (asked.get('response_type') !== 'code' || !challenge) {
          return failure(400, 'invalid_request');
        }

        const state = asked.get('state') ?? '';
        // The mode is read on each request, so a switch takes effect at once. Only 'ask' looks at
        // the query, where the answer is null on the first visit and is set by the page's links
        // after that.
        const answer = { ask: asked.get('answer'), auto: 'continue', deny: 'cancel' }[mode()];
        if (answer === 'cancel') {
          return redirect(
            withQuery(redirectUri, {
              error: 'access_denied',
              error_description: 'The sign-in was cancelled',
              state,
            }),
          );
        }
        // Null and unknown answers both lead to the page.
        if (answer !== 'continue') return choicePage(rawQuery);
        const code = randomUUID();
        grants.set(code, { challenge, redirectUri, clientId: asked.get('client_id') ?? '' });
        return redirect(withQuery(redirectUri, { code, state }));
      },
    },
    {
      method: 'POST',
      path: '/oauth2/token',
      handler: ({ rawBody }) => {
        const form = new URLSearchParams(rawBody.toString('utf8'));
        const code = form.get('code') ?? '';
        const grant = grants.get(code);
        // Removed before the checks, so a failed attempt uses up the code as well: after a wrong
        // verifier, the right one no longer helps.
        grants.delete(code);
        // For an unknown code the grant is undefined, while a missing form field is null. The
        // comparison of addresses is therefore false, and the lines after it never touch a missing
        // grant.
        const isRight =
          form.get('grant_type') === 'authorization_code' &&
          grant?.redirectUri === form.get('redirect_uri') &&
          grant.clientId === form.get('client_id') &&
          grant.challenge === challengeOf(form.get('code_verifier') ?? '');
        if (!isRight) return { status: 400, json: { error: 'invalid_grant' } };

        // A later sign-in finds the account made by the first, along with whatever has changed in
        // it since.
        const account =
          accounts.byEmail(FEDERATED_EMAIL) ?? accounts.create(FEDERATED_EMAIL, FEDERATED_PERSON);
        const { accessToken, idToken, refreshToken } = issueTokens(account);
        return {
          json: {
            access_token: accessToken,
            id_token: idToken,
            refresh_token: refreshToken,
            token_type: 'Bearer',
            expires_in: account.session.lifetime,
          },
        };
      },
    },
    {
      method: 'GET',
      path: '/logout',
      // Touches no account or token; it checks the address and sends the browser back.
      handler: ({ rawQuery }) => {
        const target = new URLSearchParams(rawQuery).get('logout_uri') ?? '';
        return isOurAddress(target) ? redirect(target) : failure(400, 'redirect_mismatch');
      },
    },
  ];
}

/**
 * The links keep the original query and add the answer, so the second visit passes the same
 * checks: state=x becomes ?state=x&answer=continue. The query comes from the request and is
 * escaped before it enters the HTML.
 */
function choicePage(rawQuery: string) {
  const link = (answer: string, style: string, text: string) =>
    `<a class="button ${style}" href="?${escapeHtml(rawQuery)}&amp;answer=${answer}">${text}</a>`;
  return htmlPage(
    'Sign in to Quaymart',
    link('continue', '', 'Continue as Gil Testgoogle') + link('cancel', 'plain', 'Cancel'),
  );
}

/** The app itself, or a browser run on this machine. */
function isOurAddress(address: string): boolean {
  if (APP_ADDRESS.test(address)) return true;
  // `new URL` would throw on text that is no address, and the request would end as a 500.
  if (!URL.canParse(address)) return false;
  const { protocol, hostname } = new URL(address);
  // The whole host name must match: localhost with any port or path passes, localhost.example does
  // not.
  return /^https?:$/.test(protocol) && /^(localhost|127\.0\.0\.1)$/.test(hostname);
}

/**
 * URLSearchParams writes a space as a plus and a real plus as %2B, so the replacement touches
 * spaces alone. The state a+b/c= becomes a%2Bb%2Fc%3D. An address that already has a query gets
 * the fields after an ampersand.
 */
function withQuery(address: string, fields: Record<string, string>): string {
  const query = new URLSearchParams(fields).toString().replaceAll('+', '%20');
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
}

/**
 * Must yield the same form as the client's S256 challenge, that is, base64url without padding.
 */
function challengeOf(verifier: string): string {
  return createHash('sha256').update(verifier).digest('base64url');
}
