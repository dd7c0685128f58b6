/*
 * Keeps conversations between buyers and sellers in memory, with their messages and unread counts.
 * `createConversations` holds the list and the message counter; a conversation is found with `of`
 * or `between`, started with `open` and continued with `write`. Callers receive the stored objects
 * themselves, so what they change is changed for both sides. `conversationRecord` shapes one for
 * the person who looks at it.
 */
import type { Boat } from '../catalogue/index.ts';

export type Contact = { id: number; firstName: string; lastName: string };

export type Message = {
  id: number;
  text: string;
  createdAt: string;
  messageType: 'USER' | 'SYSTEM';
  sender: { id: number };
};

export type Conversation = {
  id: number;
  boatId: number;
  type: 'FSBO' | 'BrokerDealer';
  status: 'ACTIVE' | 'SPAM_LEAD' | 'SPAM_MESSAGE';
  buyer: Contact;
  seller: Contact;
  buyerUnread: number;
  sellerUnread: number;
  friendlyName: string;
  boatImageUrl: string;
  messages: Message[];
};

type NewMessage = Pick<Message, 'text' | 'messageType'> & { sender: number; time?: Date };

export type Conversations = ReturnType<typeof createConversations>;

/** One stored conversation serves both sides. */
export function createConversations() {
  const stored: Conversation[] = [];
  let lastMessageId = 0;

  return {
    // Newest first. ISO times sort correctly as text, and a conversation without messages has an
    // empty time and comes last.
    of: (contactId: number) =>
      stored
        .filter(({ buyer, seller }) => buyer.id === contactId || seller.id === contactId)
        .toSorted((a, b) => lastTime(b).localeCompare(lastTime(a))),
    between: (buyerId: number, boatId: number) =>
      stored.find(({ buyer, boatId: id }) => buyer.id === buyerId && id === boatId),
    // Does not look for an existing conversation: a caller that wants one per buyer and boat asks
    // `between` first. The count plus one stays unique as an id because nothing is ever removed
    // from the list.
    open(boat: Boat, buyer: Contact): Conversation {
      // The first word becomes the first name and the rest the last name: "Harbor Yacht Sales"
      // gives "Harbor" and "Yacht Sales". A single word leaves the last name empty.
      const [firstName = '', ...lastName] = boat.seller.name.split(' ');
      const conversation: Conversation = {
        id: stored.length + 1,
        boatId: boat.id,
        type: boat.seller.kind === 'private-seller' ? 'FSBO' : 'BrokerDealer',
        status: 'ACTIVE',
        buyer,
        seller: { id: boat.seller.id, firstName, lastName: lastName.join(' ') },
        buyerUnread: 0,
        sellerUnread: 0,
        friendlyName: `${boat.year} ${boat.make} ${boat.model}`,
        boatImageUrl: boat.photos[0] ?? '',
        messages: [],
      };
      stored.push(conversation);
      return conversation;
    },
    /** Adds the message; one from a person counts as unread for the other side. */
    write(conversation: Conversation, { text, messageType, sender, time }: NewMessage): Message {
      // Counts across all conversations, so a message id is unique in the whole store.
      lastMessageId += 1;
      const createdAt = (time ?? new Date()).toISOString();
      const message = { id: lastMessageId, text, createdAt, messageType, sender: { id: sender } };
      conversation.messages.push(message);
      if (messageType === 'USER') {
        // Whoever is not the buyer is taken for the seller. System messages raise neither count.
        if (sender === conversation.buyer.id) conversation.sellerUnread += 1;
        else conversation.buyerUnread += 1;
      }
      return message;
    },
  };
}

export function isOpen({ type, status }: Conversation): boolean {
  return type === 'FSBO' && status === 'ACTIVE';
}

/**
 * A viewer who is not the buyer is shown as the seller, so pass only the id of someone who takes
 * part.
 */
export function conversationRecord(conversation: Conversation, viewerId: number) {
  const { id, boatId, type, status, buyer, seller, messages } = conversation;
  return {
    publicId: publicId(conversation),
    id,
    metadata: { imtId: boatId, type },
    whoAmI: viewerId === buyer.id ? 'buyer' : 'seller',
    buyerContact: buyer,
    sellerContact: seller,
    buyerUnreadMessageCount: conversation.buyerUnread,
    sellerUnreadMessageCount: conversation.sellerUnread,
    status,
    friendlyName: conversation.friendlyName,
    boatImageUrl: conversation.boatImageUrl,
    lastMessageText: messages.at(-1)?.text ?? '',
    lastMessageTimestamp: lastTime(conversation),
  };
}

export function publicId({ id }: Conversation): string {
  return `conv-${id}`;
}

/**
 * Trusts the order of writing: messages given an explicit time must be written oldest first.
 */
function lastTime({ messages }: Conversation): string {
  return messages.at(-1)?.createdAt ?? '';
}
