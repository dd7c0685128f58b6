import { randomUUID } from 'node:crypto';

import { failure } from '../http/answers.ts';
import type { Handler, SandboxAnswer, SandboxRequest } from '../http/types.ts';
import { sampleAccounts } from './samples.ts';
import { type Use, nextOrder, readToken } from './tokens.ts';

export type Address = {
  street: string;
  street2: string;
  city: string;
  state: string;
  zip: string;
};

export type Like = { boatId: number; time: number };

export type SavedSearch = {
  id: string;
  type: string;
  name: string;
  savedDate: string;
  search: { path: string; bodyParams?: unknown };
};

export type Account = {
  sub: string;
  email: string;
  /** Absent: the account signs in through its provider alone. */
  password?: string;
  provider?: 'Google';
  confirmed: boolean;
  /** The person's id in the inbox and as a seller. */
  contactId: number;
  firstname: string;
  lastname: string;
  phone: string;
  address?: Address;
  installation?: unknown;
  likes: Like[];
  searches: SavedSearch[];
  session: {
    /** Seconds that new tokens live. */
    lifetime: number;
    /** Id and refresh tokens up to this order have ended. */
    idEnded: number;
    refreshEnded: number;
    /** Orders of refresh tokens ended one by one. */
    revoked: Set<number>;
  };
};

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
    if (use === 'id' && claims.order <= idEnded) return undefined;
    if (use === 'refresh' && (claims.order <= refreshEnded || revoked.has(claims.order))) {
      return undefined;
    }
    return account;
  }

  return {
    byEmail: (email: string) => find((account) => account.email === email.trim().toLowerCase()),
    byContact: (contactId: number) => find((account) => account.contactId === contactId),
    ofToken,
    create(email: string, values: Partial<Account>): Account {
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
        if (account === 'gone') return failure(404, 'No such account');
        return handle(account, request);
      };
    },
  };
}

export function emptyAccount(sub: string, email: string, contactId: number): Account {
  return {
    sub,
    email,
    confirmed: false,
    contactId,
    firstname: '',
    lastname: '',
    phone: '',
    address: { street: '', street2: '', city: '', state: '', zip: '' },
    likes: [],
    searches: [],
    session: { lifetime: 3600, idEnded: 0, refreshEnded: 0, revoked: new Set() },
  };
}

export function expireIdTokens({ session }: Account) {
  session.idEnded = nextOrder();
}

export function endRefreshTokens({ session }: Account) {
  session.refreshEnded = nextOrder();
}
