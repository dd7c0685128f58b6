/** Whose listing a conversation is about. */
export const ImtType = { FSBO: 'FSBO', BROKER_DEALER: 'BrokerDealer' } as const;

/**
 * Spam has two statuses, so a check for it has to cover both; anything compared with only one lets
 * the other through.
 */
export const CONVERSATION_STATUS = {
  SPAM_LEAD: 'SPAM_LEAD',
  SPAM_MESSAGE: 'SPAM_MESSAGE',
  ACTIVE: 'ACTIVE',
} as const;

/** Who speaks in a conversation. */
export const CONVERSATION_PARTICIPANT = {
  BUYER: 'buyer',
  SELLER: 'seller',
  SYSTEM: 'system',
} as const;

/**
 * Upper case here, while `CONVERSATION_PARTICIPANT.SYSTEM` is "system": the two never compare
 * equal.
 */
export const MESSAGE_TYPE = { SYSTEM: 'SYSTEM', USER: 'USER' } as const;

export const INBOX_CONVERSATIONS = {
  EMPTY_LIST_TITLE: 'No Messages at this time',
  EMPTY_LIST_SUBTITLE:
    'Come back later, or set your notifications to receive updates from buyers and sellers.',
} as const;

/**
 * The values equal their keys, so a state can also serve to look up its entry.
 */
export const MessageState = {
  SENDING: 'SENDING',
  SENT: 'SENT',
  DELIVERED: 'DELIVERED',
  READ: 'READ',
  ERROR: 'ERROR',
} as const;
