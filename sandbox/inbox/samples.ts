/*
 * Fills a conversation store with three fixed conversations of one buyer, timed backwards from
 * `now`. It goes through `open` and `write` as a lead does, then sets status and unread counts. In
 * an empty store the order of the samples decides their public ids, conv-1 to conv-3, which the
 * inbox tests use.
 */
import type { Catalogue } from '../catalogue/index.ts';
import type { Conversation, Conversations } from './conversations.ts';

export const SAFETY_NOTICE =
  '**Stay safe.** Meet at the boat, and never send money before you have seen it. ' +
  'Our [privacy policy](https://www.quaymart.example/privacy/) says how messages are kept.';

const BELLA = { id: 501, firstName: 'Bella', lastName: 'Testbuyer' };

type Line = { by: 'buyer' | 'seller' | 'notice'; text: string; hoursAgo: number };

type Sample = Partial<Pick<Conversation, 'status' | 'buyerUnread' | 'sellerUnread'>> & {
  boatId: number;
  lines: Line[];
};

const SAMPLES: Sample[] = [
  {
    boatId: 1001,
    buyerUnread: 1,
    lines: [
      { by: 'notice', text: SAFETY_NOTICE, hoursAgo: 30 },
      { by: 'buyer', text: 'Is it available?', hoursAgo: 30 },
      { by: 'seller', text: 'Yes, it is.', hoursAgo: 3 },
    ],
  },
  {
    boatId: 1002,
    lines: [
      { by: 'notice', text: SAFETY_NOTICE, hoursAgo: 76 },
      { by: 'buyer', text: 'Could I see her on Saturday?', hoursAgo: 76 },
      { by: 'seller', text: 'Our office has sent you an e-mail with the times.', hoursAgo: 52 },
    ],
  },
  {
    boatId: 1014,
    status: 'SPAM_LEAD',
    lines: [{ by: 'buyer', text: 'I pay double. Write to my agent.', hoursAgo: 240 }],
  },
];

export function addSampleConversations(
  conversations: Conversations,
  catalogue: Catalogue,
  now: Date,
) {
  for (const { boatId, lines, ...state } of SAMPLES) {
    const boat = catalogue.boat(boatId);
    // A sample whose boat is not in the catalogue is left out, and the later ones move up an id.
    if (!boat) continue;
    const conversation = conversations.open(boat, BELLA);
    for (const { by, text, hoursAgo } of lines) {
      conversations.write(conversation, {
        text,
        messageType: by === 'notice' ? 'SYSTEM' : 'USER',
        sender: by === 'buyer' ? BELLA.id : by === 'seller' ? boat.seller.id : 0,
        time: new Date(now.getTime() - hoursAgo * 3_600_000),
      });
    }
    // Has to follow the writing, which raises the counts itself: boat 1001 ends the loop with one
    // unread on each side, and this leaves 1 for the buyer and 0 for the seller.
    Object.assign(conversation, { buyerUnread: 0, sellerUnread: 0, ...state });
  }
}
