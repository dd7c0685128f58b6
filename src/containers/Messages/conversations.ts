import { CONVERSATION_PARTICIPANT, MESSAGE_TYPE, MessageState } from '@/constants/conversations';
import type { Conversation, StoredMessage } from '@/queries/inbox';

const { BUYER, SELLER, SYSTEM } = CONVERSATION_PARTICIPANT;

export const INTERESTED_BUYER = 'Interested Buyer';
export const PRIVATE_SELLER = 'Private Seller';

export type ParticipantRole =
  (typeof CONVERSATION_PARTICIPANT)[keyof typeof CONVERSATION_PARTICIPANT];

/** A message as a thread shows it. */
export interface ConversationMessage extends StoredMessage {
  state: keyof typeof MessageState;
  /** "buyer" for all that the user wrote, also as the seller. */
  role: ParticipantRole;
}

export const getCurrentUserContactId = (conversation: Conversation) => {
  if (conversation.whoAmI === BUYER) return conversation.buyerContact.id;
  return conversation.whoAmI === SELLER ? conversation.sellerContact.id : null;
};

export const getMessageRole = (
  { messageType, sender }: StoredMessage,
  conversation: Conversation,
): ParticipantRole => {
  if (messageType?.toUpperCase() === MESSAGE_TYPE.SYSTEM) return SYSTEM;
  const viewerId = getCurrentUserContactId(conversation);
  return viewerId != null && String(sender?.id) === String(viewerId) ? BUYER : SELLER;
};

export const organizeMessages = (
  messages: readonly StoredMessage[],
  conversation: Conversation,
): ConversationMessage[] =>
  messages.map((message) => ({
    ...message,
    state: MessageState.DELIVERED,
    role: getMessageRole(message, conversation),
  }));

/** The user as the sender, and whom a message goes to. */
export const getContacts = ({ whoAmI, buyerContact, sellerContact }: Conversation) =>
  whoAmI === BUYER
    ? { senderContact: buyerContact, recipientContact: sellerContact }
    : { senderContact: sellerContact, recipientContact: buyerContact };

/** The other participant's first name and last initial, or their role if there is no name. */
export const getConversationContactDisplayName = (conversation: Conversation): string => {
  const { firstName, lastName } = getContacts(conversation).recipientContact;
  const name = firstName?.trim();
  if (name) return lastName ? `${name} ${lastName[0]}.` : name;
  return conversation.whoAmI === SELLER ? INTERESTED_BUYER : PRIVATE_SELLER;
};
