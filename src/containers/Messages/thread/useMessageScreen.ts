/*
 * Gathers what the thread screen needs. The conversation comes from the route, its messages from a
 * query and the unsent text from the store. Stored messages get their roles, with a dealer notice
 * added at the end where there is one. Reaching the end of the list feeds the read status, and a
 * sent message clears its draft and then scrolls down.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import {
  CONVERSATION_PARTICIPANT,
  CONVERSATION_STATUS,
  ImtType,
  MESSAGE_TYPE,
} from '@/constants/conversations';
import { useOneAtATime } from '@/lib/useOneAtATime';
import {
  useConversationById,
  useSendMessageToConversation,
  useUpdateConversationDetails,
  type Conversation,
  type StoredMessage,
} from '@/queries/inbox';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { messageTyped } from '@/store/slices/drafts';
import { showFailure, wasAccepted } from '@/utils/http';

import { getContacts, organizeMessages, type ConversationMessage } from '../conversations';
import { useBrokerNotice } from './useBrokerNotice';

const SCROLL_AFTER_MS = 150;

type MessageRoute = RouteProp<{ message: { id: string; conversation: Conversation } }>;

const { SPAM_LEAD, SPAM_MESSAGE } = CONVERSATION_STATUS;

/** No replies to dealers, who answer outside the app, or in conversations marked as spam. */
const allowsUserInput = ({ metadata, status }: Conversation) =>
  metadata.type !== ImtType.BROKER_DEALER && status !== SPAM_LEAD && status !== SPAM_MESSAGE;

/** Scrolls to the newest message once the list has settled. */
const useScrollToBottom = () => {
  const listRef = useRef<FlashListRef<ConversationMessage>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Each call restarts the wait, so calls at 0 and 100 ms lead to a single scroll at 250 ms. The
  // list may be gone by then, hence the optional call.
  const scrollToBottom = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(
      () => void listRef.current?.scrollToEnd({ animated: true }),
      SCROLL_AFTER_MS,
    );
  }, []);
  // Leaving the screen drops a scroll that is still waiting.
  useEffect(() => () => clearTimeout(timer.current), []);

  return { listRef, scrollToBottom };
};

/**
 * Marks the conversation as read on the server once its last message has been on screen. Cached
 * messages do not count until they have been refetched.
 */
const useUpdateReadStatus = (
  { publicId, whoAmI }: Conversation,
  messages: readonly ConversationMessage[],
  isUpToDate: boolean,
) => {
  const { mutate } = useUpdateConversationDetails();
  const [lastReached, setLastReached] = useState<ConversationMessage['id']>();
  const last = messages.at(-1)?.id;
  // Comparing ids makes this false again as soon as another message arrives, until the end is
  // reached once more.
  const hasSeenEnd = last !== undefined && lastReached === last;
  const newest = messages.findLast(({ role }) => role !== CONVERSATION_PARTICIPANT.BUYER)?.id;
  // Holds the newest message not written by the user for which the server was last told. It starts
  // as null and not undefined, so a thread with only the user's own messages is still reported
  // once. If the user answers message 5 with message 6, the newest stays 5 and no second request
  // goes out.
  const told = useRef<typeof newest>(null);

  useEffect(() => {
    if (!hasSeenEnd || !isUpToDate || told.current === newest) return;
    // Noted before the request, so that a further run of the effect does not repeat it.
    told.current = newest;
    // An unknown side counts as the seller, as it does in getContacts.
    const payload =
      whoAmI === CONVERSATION_PARTICIPANT.BUYER
        ? { buyerUnreadMessageCount: 0 }
        : { sellerUnreadMessageCount: 0 };
    mutate({ id: publicId, payload });
  }, [hasSeenEnd, isUpToDate, mutate, newest, publicId, whoAmI]);

  return () => setLastReached(last);
};

const useSendMessage = (conversation: Conversation, onSent: () => void) => {
  const { publicId } = conversation;
  const { dispatch, getState } = useAppStore();
  const { send, isSending } = useSendMessageToConversation(publicId);
  // Drafts are kept per conversation in the store, so the text outlives this screen.
  const newMessage = useAppSelector(({ drafts }) => drafts.messages[publicId] ?? '');
  const setNewMessage = (text: string) => void dispatch(messageTyped(publicId, text));

  const handleSendMessage = useOneAtATime(async () => {
    const text = newMessage.trim();
    if (text === '' || isSending) return;
    const { senderContact, recipientContact } = getContacts(conversation);
    // The draft is cleared only if it is still what was sent. If "Hi" was sent and the field now
    // says "Hi there", the longer text stays. The store is read directly, because newMessage is
    // the value from the render that started the sending.
    const clear = () => {
      if (getState().drafts.messages[publicId] === newMessage) setNewMessage('');
    };
    try {
      await send({
        conversationId: publicId,
        text,
        senderId: senderContact.id,
        recipientId: recipientContact.id,
      });
      clear();
      onSent();
    } catch (error) {
      // An error that wasAccepted recognises clears the draft too, but is still shown.
      if (wasAccepted(error)) clear();
      showFailure(error, 'Unable to send your message. Please try again.');
    }
  });

  return { newMessage, setNewMessage, isSending, handleSendMessage };
};

/**
 * Borrows the last message's time, so the notice carries the same date as the message above it. In
 * an empty thread the time is empty and no date is shown.
 */
const noticeBelow = (messages: readonly StoredMessage[], text: string): StoredMessage => ({
  id: 'notice',
  text,
  createdAt: messages.at(-1)?.createdAt ?? '',
  messageType: MESSAGE_TYPE.SYSTEM,
});

export const useMessageScreen = () => {
  const { conversation } = useRoute<MessageRoute>().params;
  const query = useConversationById(conversation.publicId);
  const { data } = query;
  const notice = useBrokerNotice(conversation);
  const messages = useMemo(() => {
    const stored = data ?? [];
    // The notice waits for the messages, since on its own it would make a loading thread look like
    // a loaded one.
    const shown = data && notice ? [...stored, noticeBelow(stored, notice)] : stored;
    return organizeMessages(shown, conversation);
  }, [data, notice, conversation]);
  const { listRef, scrollToBottom } = useScrollToBottom();

  // Two hooks are called inside this object, so no early return may be put before it. Offline on a
  // first load, hasFailed and isLoading are both true, so the failure has to be checked first.
  return {
    conversation,
    messages,
    // Without a connection the query waits instead of failing.
    hasFailed: !data && (query.isError || query.isPaused),
    isLoading: query.isPending,
    refetch: query.refetch,
    userInputAllowed: allowsUserInput(conversation),
    listRef,
    scrollToBottom,
    handleOnEndReached: useUpdateReadStatus(
      conversation,
      messages,
      query.isSuccess && query.isFetchedAfterMount,
    ),
    ...useSendMessage(conversation, scrollToBottom),
  };
};
