/** Whose listing a conversation is about. */
export const ImtType = { FSBO: 'fsbo', BROKER_DEALER: 'brokerdealer' } as const;

export const CONVERSATION_STATUS = {
  SPAM_LEAD: 'spam_lead',
  SPAM_MESSAGE: 'spam_message',
  ACTIVE: 'active',
} as const;

/** Who speaks in a conversation. */
export const CONVERSATION_PARTICIPANT = {
  BUYER: 'buyer',
  SELLER: 'seller',
  SYSTEM: 'system',
} as const;

/**
 * `SYSTEM` has the same value as the participant of that name, so the compiler won't notice when
 * the two tables are mixed up.
 */
export const MESSAGE_TYPE = { SYSTEM: 'system', USER: 'user' } as const;

export const INBOX_CONVERSATIONS = {
  EMPTY_LIST_TITLE: 'No Messages at this time',
  EMPTY_LIST_SUBTITLE:
    'Come back later, or set your notifications to receive updates from buyers and sellers.',
} as const;

/**
 * Each value equals its key, in capitals, unlike the lower-case codes of the tables above.
 */
export const MessageState = {
  SENDING: 'SENDING',
  SENT: 'SENT',
  DELIVERED: 'DELIVERED',
  READ: 'READ',
  ERROR: 'ERROR',
} as const;
