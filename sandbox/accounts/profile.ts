/*
 * Serves the name, profile and installation record of the signed-in account, and deletes the
 * account. The handlers change the stored account in place, so nothing has to be written back.
 * Updates go through merge, and profileOf picks the fields that both reading and updating answer
 * with.
 */
import { DONE } from '../http/answers.ts';
import type { Route } from '../http/types.ts';
import { asRecord, asText } from '../http/values.ts';
import type { Account } from './account.ts';
import type { Accounts } from './accounts.ts';

const ADDRESS_FIELDS = ['street', 'street2', 'city', 'state', 'zip'] as const;
const PERSON_FIELDS = ['firstname', 'lastname', 'phone'] as const;

export function profileRoutes({ secured, remove }: Accounts): Route[] {
  return [
    {
      method: 'GET',
      path: '/secured/user',
      handler: secured(({ email, firstname, lastname }) => ({
        json: { username: email, firstname, lastname },
      })),
    },
    {
      method: 'DELETE',
      path: '/secured/user',
      handler: secured((account) => {
        // The token itself stays valid, but its sub no longer finds an account, so the next
        // secured request with it gets 404, not 401.
        remove(account);
        return DONE;
      }),
    },
    {
      method: 'GET',
      path: '/secured/user/profile',
      handler: secured((account) => ({ json: profileOf(account) })),
    },
    {
      method: 'POST',
      path: '/secured/user/profile',
      handler: secured((account, { json }) => {
        // Has to run before profileOf, so that the answer shows the new values.
        merge(account, asRecord(json));
        return { json: profileOf(account) };
      }),
    },
    {
      method: 'POST',
      path: '/secured/user/installation',
      handler: secured((account, { json }) => {
        account.installation = json;
        return { status: 201 };
      }),
    },
    {
      method: 'GET',
      path: '/secured/token/iterable',
      handler: secured(() => ({ json: { token: 'sandbox-token-1' } })),
    },
  ];
}

function profileOf({ firstname, lastname, phone, address }: Account) {
  return { firstname, lastname, phone, address };
}

/**
 * Changes just the listed fields that were sent: an absent field keeps its value, and others, such
 * as email, are ignored.
 */
function merge(account: Account, sent: Record<string, unknown>) {
  for (const field of PERSON_FIELDS) {
    if (field in sent) account[field] = asText(sent[field]);
  }
  if (!('address' in sent)) return;
  // An account without an address starts from five blanks, so sending only a city still stores a
  // complete address. An existing address is changed in place.
  const known = account.address ?? { street: '', street2: '', city: '', state: '', zip: '' };
  const address = asRecord(sent.address);
  for (const field of ADDRESS_FIELDS) {
    if (field in address) known[field] = asText(address[field]);
  }
  account.address = known;
}
