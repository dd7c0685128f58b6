/*
 * Turns a lead about a boat into a message in the buyer's conversation. The buyer is the signed-in
 * account, else the account with the given email, else a stranger who gets an id here. The
 * strangers and the lead counter live as long as these routes, beside the conversations that refer
 * to them.
 */
import type { Accounts } from '../accounts/accounts.ts';
import type { Catalogue } from '../catalogue/index.ts';
import { failure } from '../http/answers.ts';
import type { Route } from '../http/types.ts';
import { asNumber, asRecord, asText } from '../http/values.ts';
import type { Contact, Conversations } from './conversations.ts';
import { SAFETY_NOTICE } from './samples.ts';

const FIRST_LEAD = 9001;
const FIRST_STRANGER = 9_000_001;

/** A lead opens a conversation about the listing, or goes on with the one there is. */
export function leadRoutes(
  accounts: Accounts,
  catalogue: Catalogue,
  conversations: Conversations,
): Route[] {
  const strangers = new Map<string, number>();
  let nextLead = FIRST_LEAD;

  // An address keeps its id, so a stranger's second lead finds the first conversation. The first
  // stranger gets 9000001, the next 9000002; setting a known address again does not grow the map.
  function strangerId(email: string): number {
    const id = strangers.get(email) ?? FIRST_STRANGER + strangers.size;
    strangers.set(email, id);
    return id;
  }

  return [
    {
      method: 'POST',
      path: '/app/lead',
      handler: (request) => {
        const lead = asRecord(request.json);
        const boat = catalogue.boat(asNumber(lead.imtId) ?? 0);
        if (!boat) return failure(400, 'The lead names no known listing');

        const customer = asRecord(lead.customer);
        const email = asText(customer.email).trim().toLowerCase();
        const account = accounts.signedIn(request) ?? accounts.byEmail(email);
        const buyer: Contact = {
          id: account?.contactId ?? strangerId(email),
          firstName: asText(customer.firstName),
          lastName: asText(customer.lastName),
        };

        let conversation = conversations.between(buyer.id, boat.id);
        if (!conversation) {
          conversation = conversations.open(boat, buyer);
          // Written only on opening and before the comment, so the notice comes first and appears
          // once. Sender 0 stands for no person.
          conversations.write(conversation, {
            text: SAFETY_NOTICE,
            messageType: 'SYSTEM',
            sender: 0,
          });
        }
        const text = asText(customer.comments);
        // A lead without a comment still opens the conversation, with just the notice in it.
        if (text) {
          conversations.write(conversation, { text, messageType: 'USER', sender: buyer.id });
        }

        const id = nextLead;
        nextLead += 1;
        return { json: { id, questions: [], shouldShow: false } };
      },
    },
  ];
}
