/*
 * Checks how a conversation is read from each side and how its timestamps are worded. The contact
 * fixtures give one id as a number and the other as text, and the messages hold the same ids in
 * the opposite type, so roles come out right only if ids are compared as text. An empty side
 * stands for a user whose part in the conversation is unknown.
 */
import type { Conversation, StoredMessage } from '@/queries/inbox';

import {
  getContacts,
  getConversationContactDisplayName,
  getMessageRole,
  type ParticipantRole,
} from './conversations';
import { formatInboxDate, formatMessageDate } from './dates';

const conversation = (whoAmI: Conversation['whoAmI'], names: object = {}) =>
  ({
    whoAmI,
    buyerContact: { id: 1, ...names },
    sellerContact: { id: '2', ...names },
  }) as Conversation;

const byBuyer = { messageType: 'USER', sender: { id: '1' } } as StoredMessage;
const bySeller = { messageType: 'USER', sender: { id: 2 } } as StoredMessage;
const notice = { messageType: 'System' } as object as StoredMessage;

// With the side "", no viewer id is found, so both users' messages count as the seller's, while
// getContacts still falls back to the seller contact, '2'.
test.each<[Conversation['whoAmI'], ParticipantRole, ParticipantRole, number | string]>([
  ['buyer', 'buyer', 'seller', 1],
  ['seller', 'seller', 'buyer', '2'],
  ['', 'seller', 'seller', '2'],
])('to the side "%s", messages are its own or not', (side, ofBuyer, ofSeller, senderId) => {
  const roles = [byBuyer, bySeller, notice].map((one) => getMessageRole(one, conversation(side)));
  expect(roles).toEqual([ofBuyer, ofSeller, 'system']);
  expect(getContacts(conversation(side)).senderContact.id).toBe(senderId);
});

test.each<[Conversation['whoAmI'], object, string]>([
  ['buyer', { firstName: ' Sam ', lastName: 'Testseller' }, 'Sam T.'],
  ['buyer', { firstName: 'Sam', lastName: '' }, 'Sam'],
  ['buyer', { firstName: '  ', lastName: 'Testseller' }, 'Private Seller'],
  ['seller', {}, 'Interested Buyer'],
  ['', {}, 'Private Seller'],
])('the side "%s" sees %j as "%s"', (side, names, shown) =>
  expect(getConversationContactDisplayName(conversation(side, names))).toBe(shown),
);

describe('dates', () => {
  // The clock stands at 3:30 PM on March 9, local time. The dates below are built in local time
  // too, so "Yesterday" and the times hold in whatever time zone the tests run.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 9, 15, 30) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    [new Date(2026, 2, 9, 0, 0), '12:00am', 'Mon, Mar 9, 2026, 12:00 AM'],
    [new Date(2026, 2, 8, 0, 0), 'Yesterday', 'Sun, Mar 8, 2026, 12:00 AM'],
    [new Date(2026, 2, 7, 23, 59), '03/07/26', 'Sat, Mar 7, 2026, 11:59 PM'],
  ])('%s', (date, inInbox, inThread) => {
    expect(formatInboxDate(date.toISOString())).toBe(inInbox);
    // Some devices put a narrow blank before "AM".
    expect(formatMessageDate(date.toISOString()).replace(/\s/g, ' ')).toBe(inThread);
  });

  test.each(['', 'soon'])('"%s" is no date', (text) =>
    expect([formatInboxDate(text), formatMessageDate(text)]).toEqual(['', '']),
  );
});
