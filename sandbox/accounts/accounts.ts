/*
 * Keeps the accounts in memory, keyed by sub, starting from the samples at each call of
 * createAccounts. Handlers wrapped in secured get their account from the authorization header:
 * readToken checks the token itself, then ofToken checks it against the limits in the account's
 * session. Lookups hand out the stored object, not a copy, so a change that a handler makes to it
 * is seen by later requests.
 */
import { randomUUID } from 'node:crypto';

import { failure } from '../http/answers.ts';
import type { Handler, SandboxAnswer, SandboxRequest } from '../http/types.ts';
import { type Account, emptyAccount } from './account.ts';
import { sampleAccounts } from './samples.ts';
import { type Use, readToken } from './tokens.ts';

const FIRST_NEW_CONTACT = 5_000_001;

export type Accounts = ReturnType<typeof createAccounts>;

export function createAccounts(now: Date) {
  const bySub = new Map(sampleAccounts(now).map((account) => [account.sub, account]));
  let nextContact = FIRST_NEW_CONTACT;

  const find = (test: (account: Account) => boolean) => [...bySub.values()].find(test);

  /** The account of a token in force; "gone" when it was deleted. */
  function ofToken(token: string | undefined, use: Use): Account | 'gone' | undefined {
    const claims = readToken(token, use);
    if (!claims) return undefined;
    const account = bySub.get(claims.sub);
    if (!account) return 'gone';
    const { idEnded, refreshEnded, revoked } = account.session;
    // The end marks and the tokens take their order from one rising counter, so a token issued
    // before the mark is ended and one issued after it is still in force.
    if (use === 'id' && claims.order <= idEnded) return undefined;
    if (use === 'refresh' && (claims.order <= refreshEnded || revoked.has(claims.order))) {
      return undefined;
    }
    return account;
  }

  return {
    // Works because create trims and lowercases the email in the same way before storing it.
    byEmail: (email: string) => find((account) => account.email === email.trim().toLowerCase()),
    byContact: (contactId: number) => find((account) => account.contactId === contactId),
    ofToken,
    create(email: string, values: Partial<Account>): Account {
      // The values are spread last and win over the blank ones, so a sub given among them also
      // becomes the key in the map.
      const blank = emptyAccount(randomUUID(), email.trim().toLowerCase(), nextContact);
      const account = { ...blank, ...values };
      nextContact += 1;
      bySub.set(account.sub, account);
      return account;
    },
    remove(account: Account) {
      bySub.delete(account.sub);
    },
    /** The signed-in account of a public route, where a stale token does no harm. */
    signedIn({ headers }: SandboxRequest): Account | undefined {
      const account = ofToken(headers.authorization, 'id');
      return account === 'gone' ? undefined : account;
    },
    /** A handler that only a signed-in account reaches. */
    secured(handle: (account: Account, request: SandboxRequest) => SandboxAnswer): Handler {
      return (request) => {
        const account = ofToken(request.headers.authorization, 'id');
        if (!account) return failure(401, 'The incoming token is invalid or has expired');
        // "gone" is a truthy string that passes the check above, so it needs its own test before
        // handle receives the account.
        if (account === 'gone') return failure(404, 'No such account');
        return handle(account, request);
      };
    },
  };
}
