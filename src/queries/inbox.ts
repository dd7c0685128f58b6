import {
  queryOptions,
  useIsMutating,
  useMutation,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect } from 'react';

import { API_ROUTES } from '@/constants/apiRoutes';
import type { CONVERSATION_STATUS, ImtType, MESSAGE_TYPE } from '@/constants/conversations';
import { CONVERSATION_PARTICIPANT } from '@/constants/conversations';
import { API_STATUS } from '@/constants/http';
import { http } from '@/store';
import { useHasAccount } from '@/store/hooks';
import {
  addressPiece,
  handleApiError,
  handleApiResponseError,
  type ApiStatusEnvelope,
  type HttpRequestOptions,
} from '@/utils/http';

import { sendOrFind } from './sendOrFind';

const POLLING_MS = 30_000;
/** A short timeout, because the user is waiting to hear whether their message was sent. */
const LEAD_WATCH_MS = 5000;

type ValueOf<Table> = Table[keyof Table];
type Id = number | string;

export type ConversationContact = { id?: Id; firstName?: string; lastName?: string };

/** What a buyer and a seller write to each other about one listing. */
export type Conversation = {
  publicId: string;
  id?: Id;
  metadata: { imtId?: Id; type?: ValueOf<typeof ImtType> };
  /** The side of the signed-in user. */
  whoAmI?: 'buyer' | 'seller' | '';
  buyerContact: ConversationContact;
  sellerContact: ConversationContact;
  buyerUnreadMessageCount: number;
  sellerUnreadMessageCount: number;
  status: ValueOf<typeof CONVERSATION_STATUS>;
  friendlyName: string;
  boatImageUrl: string;
  lastMessageText: string;
  lastMessageTimestamp: string;
};

/** A message as the server keeps it: plain text from people, Markdown from the system. */
export type StoredMessage = {
  id: Id;
  text?: string;
  createdAt: string;
  messageType: ValueOf<typeof MESSAGE_TYPE>;
  sender?: { id: Id };
};

type ConversationChange = { id: string; payload: Partial<Conversation> };
type NewMessage = { conversationId: string; text: string; senderId?: Id; recipientId?: Id };

const all = ['inbox'] as const;

export const inboxKeys = {
  conversations: [...all, 'conversations'] as const,
  conversationById: (publicId: string) => [...all, 'conversationById', publicId] as const,
  newMessage: (publicId: string) => [...all, 'newMessage', publicId] as const,
};

const conversationRoute = (publicId: string) =>
  `${API_ROUTES.INBOX_CONVERSATIONS}/${addressPiece(publicId)}`;
const messagesRoute = (publicId: string) => `${conversationRoute(publicId)}/messages`;

type Envelope<Data> = ApiStatusEnvelope & { data?: Data };

/** Unwraps a response's envelope. Records failures, including those sent with status 200. */
const readAnswer = async <Data>(
  request: Promise<{ data: Envelope<Data> }>,
  fallback: string,
  context: string,
): Promise<Data | undefined> => {
  try {
    const { data: answer } = await request;
    if (answer?.status?.toLowerCase() !== API_STATUS.SUCCESS) {
      throw new Error(handleApiResponseError(answer, 'Unknown error'));
    }
    return answer.data;
  } catch (error) {
    throw handleApiError(error, fallback, context);
  }
};

/** Treats a response without a `status`, such as an empty one, as a success. */
const toldOrDone = async <Data>(change: Promise<{ data: Envelope<Data> }>) => ({
  data: { status: API_STATUS.SUCCESS, ...(await change).data },
});

/** Fills in missing fields: a participant who has deleted their account may be absent. */
const withBothSides = (conversation: Conversation): Conversation => ({
  ...conversation,
  whoAmI: conversation.whoAmI?.toLowerCase() as Conversation['whoAmI'],
  metadata: conversation.metadata ?? {},
  buyerContact: conversation.buyerContact ?? {},
  sellerContact: conversation.sellerContact ?? {},
});

const fetchConversations = async (options?: HttpRequestOptions) => {
  const data = await readAnswer<{ conversations?: Conversation[] }>(
    http.get(API_ROUTES.INBOX_CONVERSATIONS, options),
    'Failed to fetch conversations',
    'fetchConversations',
  );
  return (data?.conversations ?? []).map(withBothSides);
};

const fetchConversationById = async (publicId: string, options?: HttpRequestOptions) => {
  const data = await readAnswer<{ messages?: StoredMessage[] }>(
    http.get(messagesRoute(publicId), options),
    "Failed to fetch conversation's messages",
    'fetchConversationById',
  );
  return data?.messages ?? [];
};

const updateConversationDetails = ({ id, payload }: ConversationChange) =>
  readAnswer<Partial<Conversation>>(
    toldOrDone(http.patch(conversationRoute(id), payload)),
    'Failed to update conversation details',
    'updateConversationDetails',
  );

const sendMessageToConversation = ({ conversationId, ...message }: NewMessage) =>
  readAnswer<StoredMessage>(
    toldOrDone(http.post(messagesRoute(conversationId), message)),
    'Failed to send message',
    'sendMessageToConversation',
  );

const isBy = (writer: Id | undefined) => (message: StoredMessage) =>
  String(message.sender?.id) === String(writer);

/** Matches a message by sender and text: the other participant may have sent the same text. */
const isFrom = (writer: Id | undefined, text: string) => (message: StoredMessage) =>
  isBy(writer)(message) && message.text?.trim() === text.trim();

const inboxQueryOptions = {
  conversations: () =>
    queryOptions({ queryKey: inboxKeys.conversations, queryFn: () => fetchConversations() }),
  conversationById: (publicId: string) =>
    queryOptions({
      queryKey: inboxKeys.conversationById(publicId),
      queryFn: () => fetchConversationById(publicId),
    }),
};

/** The user's conversations, newest first; no guest has any. */
export const useConversations = ({ enabled = true } = {}) => {
  const hasAccount = useHasAccount();
  return useQuery({ ...inboxQueryOptions.conversations(), enabled: enabled && hasAccount });
};

/** Keeps the conversations fresh for everyone who reads them. One caller, the app's root, is enough. */
export const usePollConversations = (): void => {
  const enabled = useHasAccount();
  useQuery({
    ...inboxQueryOptions.conversations(),
    enabled,
    refetchInterval: POLLING_MS,
    notifyOnChangeProps: [],
  });
};

const findAbout = (boatId: string, conversations: readonly Conversation[]) =>
  conversations.find(({ metadata }) => String(metadata.imtId) === boatId);

/**
 * Snapshots the cached inbox and returns a function that checks whether the buyer's message about a
 * boat has arrived since. The check is always false if no inbox was cached.
 */
export const useLeadWatch = () => {
  const queryClient = useQueryClient();

  return (boatId: string, text: string) => {
    const known = queryClient.getQueryData<Conversation[]>(inboxKeys.conversations);
    return async (): Promise<boolean> => {
      if (!known) return false;
      const options = { timeout: LEAD_WATCH_MS };
      const conversation = findAbout(boatId, await fetchConversations(options));
      if (!conversation) return false;
      const buyer = conversation.buyerContact.id;
      const before = findAbout(boatId, known);
      const messages = await fetchConversationById(conversation.publicId, options);
      // A lead without a text opens a conversation, but leaves no message in it.
      if (!before && !text && !messages.some(isBy(buyer))) return true;
      const newest = before ? Date.parse(before.lastMessageTimestamp) : 0;
      return messages
        .filter(({ createdAt }) => Date.parse(createdAt) > newest)
        .some(isFrom(buyer, text));
    };
  };
};

/** The messages of a conversation, fetched again when the list tells of a newer one. */
export const useConversationById = (publicId: string) => {
  const query = useQuery(inboxQueryOptions.conversationById(publicId));
  const { refetch } = query;
  const { data: conversations } = useConversations();
  const newest = conversations?.find((one) => one.publicId === publicId)?.lastMessageTimestamp;

  useEffect(() => {
    if (newest) void refetch({ cancelRefetch: false });
  }, [newest, refetch]);

  return query;
};

/** Changes a conversation on the server, then in the list. */
export const useUpdateConversationDetails = () => {
  const queryClient = useQueryClient();
  const queryKey = inboxKeys.conversations;

  return useMutation({
    mutationFn: updateConversationDetails,
    onSuccess: async (answer, { id, payload }) => {
      const changed = answer ?? { publicId: id, ...payload };
      const isListed = ({ publicId }: Conversation) => publicId === changed.publicId;
      if (!queryClient.getQueryData<Conversation[]>(queryKey)?.some(isListed)) return;
      // A list that is under way may still hold the old state.
      await queryClient.cancelQueries({ queryKey });
      queryClient.setQueryData<Conversation[]>(queryKey, (list) =>
        list?.map((one) => (isListed(one) ? withBothSides({ ...one, ...changed }) : one)),
      );
    },
  });
};

/** Sends a message and adds it to the cached conversation. All screens share `isSending`. */
export const useSendMessageToConversation = (publicId: string) => {
  const queryClient = useQueryClient();
  const mutationKey = inboxKeys.newMessage(publicId);
  const isSending = useIsMutating({ mutationKey }) > 0;

  const { mutateAsync } = useMutation({
    mutationKey,
    // Fail at once when offline: a paused mutation could be lost without the user knowing.
    networkMode: 'always',
    mutationFn: (message: NewMessage) => {
      const { conversationId, senderId, text } = message;
      const queryKey = inboxKeys.conversationById(conversationId);
      const known = queryClient.getQueryData<StoredMessage[]>(queryKey);
      return sendOrFind(
        () => sendMessageToConversation(message),
        async () =>
          known &&
          (await fetchConversationById(conversationId))
            .filter(({ id }) => !known.some((one) => one.id === id))
            .find(isFrom(senderId, text)),
      );
    },
    onSuccess: (stored, { conversationId }) => {
      const queryKey = inboxKeys.conversationById(conversationId);
      if (stored?.id) {
        queryClient.setQueryData<StoredMessage[]>(
          queryKey,
          (sent) => sent && [...sent.filter(({ id }) => id !== stored.id), stored],
        );
      }
    },
    onSettled: () => void queryClient.invalidateQueries({ queryKey: all }),
  });

  return { send: mutateAsync, isSending };
};

/** Whether the user has not read everything in it. */
export const checkIsUnread = (conversation: Conversation): boolean =>
  conversation.whoAmI === CONVERSATION_PARTICIPANT.BUYER
    ? conversation.buyerUnreadMessageCount > 0
    : conversation.sellerUnreadMessageCount > 0;

export const useUnreadMessages = () => {
  const hasAccount = useHasAccount();
  const { data } = useConversations();
  return { hasUnreadMessages: hasAccount && Boolean(data?.some(checkIsUnread)) };
};
