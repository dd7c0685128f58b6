import { queryOptions, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { API_ROUTES } from '@/shared/constants/apiRoutes';
import type { CONVERSATION_STATUS, ImtType, MESSAGE_TYPE } from '@/shared/constants/conversations';
import { CONVERSATION_PARTICIPANT } from '@/shared/constants/conversations';
import { API_STATUS } from '@/shared/constants/http';
import { http } from '@/store';
import { useHasAccount } from '@/store/hooks';
import {
  addressPiece,
  handleApiError,
  handleApiResponseError,
  isOfFormerUser,
  type ApiStatusEnvelope,
  type HttpRequestOptions,
} from '@/utils/http';

const POLLING_MS = 30_000;
const NEWS_LIMIT_MS = 5000;

type ValueOf<Table> = Table[keyof Table];
type Id = number | string;

export type ConversationContact = { id: Id; firstName?: string; lastName?: string };

/** What a buyer and a seller write to each other about one listing. */
export type Conversation = {
  publicId: string;
  id?: Id;
  metadata: { imtId?: Id; type: ValueOf<typeof ImtType> };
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
  text: string;
  createdAt: string;
  messageType: ValueOf<typeof MESSAGE_TYPE>;
  sender?: { id: Id };
};

type ConversationChange = { id: string; payload: Partial<Conversation> };
type NewMessage = { conversationId: string; text: string; senderId: Id; recipientId: Id };

const all = ['inbox'] as const;

export const inboxKeys = {
  conversations: [...all, 'conversations'] as const,
  conversationById: (publicId: string) => [...all, 'conversationById', publicId] as const,
};

const conversationRoute = (publicId: string) =>
  `${API_ROUTES.INBOX_CONVERSATIONS}/${addressPiece(publicId)}`;
const messagesRoute = (publicId: string) => `${conversationRoute(publicId)}/messages`;

type Envelope<Data> = ApiStatusEnvelope & { data?: Data };

/** The content of an answer; failures are recorded, also those that come with status 200. */
const readAnswer = async <Data>(
  request: Promise<{ data: Envelope<Data> }>,
  fallback: string,
  context: string,
): Promise<Data | undefined> => {
  try {
    const { data: answer } = await request;
    if (answer?.status !== API_STATUS.SUCCESS) {
      throw new Error(handleApiResponseError(answer, 'Unknown error'));
    }
    return answer.data;
  } catch (error) {
    throw handleApiError(error, fallback, context);
  }
};

/** A change that is answered with nothing is done, too. */
const toldOrDone = async <Data>(change: Promise<{ data: Envelope<Data> }>) => ({
  data: { status: API_STATUS.SUCCESS, ...(await change).data },
});

const fetchConversations = async (options?: HttpRequestOptions) => {
  const data = await readAnswer<{ conversations?: Conversation[] }>(
    http.get(API_ROUTES.INBOX_CONVERSATIONS, options),
    'Failed to fetch conversations',
    'fetchConversations',
  );
  return data?.conversations ?? [];
};

const fetchConversationById = async (publicId: string) => {
  const data = await readAnswer<{ messages?: StoredMessage[] }>(
    http.get(messagesRoute(publicId)),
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

/** Only the answer may have got lost: what the server holds decides whether a message has failed. */
const findArrived = async (
  { conversationId, text }: NewMessage,
  known: readonly StoredMessage[],
): Promise<StoredMessage | undefined> => {
  const stored = await fetchConversationById(conversationId);
  return stored.find((one) => one.text === text && !known.some(({ id }) => id === one.id));
};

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

const lastWordAbout = (boatId: string, conversations: readonly Conversation[]) =>
  conversations.find(({ metadata }) => String(metadata.imtId) === boatId)?.lastMessageTimestamp;

/**
 * Remembers what the inbox holds about a boat; the result then tells whether more has come in. Who
 * has no inbox, or has not seen it yet, learns of nothing.
 */
export const useInboxNews = () => {
  const queryClient = useQueryClient();

  return (boatId: string) => {
    const before = queryClient.getQueryData<Conversation[]>(inboxKeys.conversations);
    return async (): Promise<boolean> => {
      if (!before) return false;
      const now = await fetchConversations({ timeout: NEWS_LIMIT_MS }).catch(() => before);
      return lastWordAbout(boatId, now) !== lastWordAbout(boatId, before);
    };
  };
};

export const useConversationById = (publicId: string) =>
  useQuery(inboxQueryOptions.conversationById(publicId));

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
        list?.map((one) => (isListed(one) ? { ...one, ...changed } : one)),
      );
    },
  });
};

/** Sends a message, which then stands in its conversation at once. */
export const useSendMessageToConversation = () => {
  const queryClient = useQueryClient();

  return useMutation({
    // Without a network it fails at once: a message that waits could be lost without a word.
    networkMode: 'always',
    mutationFn: async (message: NewMessage) => {
      const queryKey = inboxKeys.conversationById(message.conversationId);
      const known = queryClient.getQueryData<StoredMessage[]>(queryKey);
      try {
        return await sendMessageToConversation(message);
      } catch (failure) {
        const arrived = known && !isOfFormerUser(failure) && (await findArrived(message, known));
        if (!arrived) throw failure;
        return arrived;
      }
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
