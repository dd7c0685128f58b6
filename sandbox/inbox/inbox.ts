/*
 * Serves the inbox of the signed-in person: the list, the unread counts, and reading and sending
 * messages. Every handler runs inside `secured`, which supplies the contact id; routes that name a
 * conversation also go through `forOne`, which finds it before the handler runs. `success` and
 * `refusal` wrap the answers without setting an HTTP status, so a client has to read `status` in
 * the body.
 */
import type { Accounts } from '../accounts/accounts.ts';
import type { Route, SandboxAnswer } from '../http/types.ts';
import { asNumber, asRecord, asText } from '../http/values.ts';
import {
  type Conversation,
  type Conversations,
  conversationRecord,
  isOpen,
  publicId,
} from './conversations.ts';

const PATH = '/secured/inbox/conversations';

export function inboxRoutes({ secured }: Accounts, conversations: Conversations): Route[] {
  /** A handler for one conversation of the signed-in person. */
  const forOne = (
    answer: (conversation: Conversation, viewerId: number, sent: unknown) => SandboxAnswer,
  ) =>
    secured(({ contactId }, { params, json }) => {
      // Looks only among the person's own conversations, so another's id gets the same refusal as
      // an unknown one.
      const conversation = conversations
        .of(contactId)
        .find((one) => publicId(one) === params.publicId);
      return conversation
        ? answer(conversation, contactId, json)
        : refusal('Conversation not found');
    });

  return [
    {
      method: 'GET',
      path: PATH,
      handler: secured(({ contactId }) =>
        success({
          conversations: conversations
            .of(contactId)
            .map((conversation) => conversationRecord(conversation, contactId)),
        }),
      ),
    },
    {
      method: 'PATCH',
      path: `${PATH}/:publicId`,
      handler: forOne((conversation, viewerId, sent) => {
        // Reading messages does not lower the counts; this request does. A 0 is stored, while a
        // missing or unreadable count leaves the old one.
        const { buyerUnreadMessageCount, sellerUnreadMessageCount } = asRecord(sent);
        conversation.buyerUnread = asNumber(buyerUnreadMessageCount) ?? conversation.buyerUnread;
        conversation.sellerUnread = asNumber(sellerUnreadMessageCount) ?? conversation.sellerUnread;
        return success(conversationRecord(conversation, viewerId));
      }),
    },
    {
      method: 'GET',
      path: `${PATH}/:publicId/messages`,
      handler: forOne(({ messages }) => success({ messages })),
    },
    {
      method: 'POST',
      path: `${PATH}/:publicId/messages`,
      handler: forOne((conversation, viewerId, sent) => {
        // Blanks alone are refused, but a text that passes is stored untrimmed.
        const text = asText(asRecord(sent).text);
        if (!text.trim()) return refusal('A message needs a text');
        // `write` does not check this itself, so the refusal for dealers and spam has to come
        // before it.
        if (!isOpen(conversation)) return refusal('This conversation takes no messages');
        return success(
          conversations.write(conversation, { text, messageType: 'USER', sender: viewerId }),
        );
      }),
    },
  ];
}

function success(data: unknown): SandboxAnswer {
  return { json: { status: 'success', data } };
}

function refusal(message: string): SandboxAnswer {
  return { json: { status: 'error', error: { message } } };
}
