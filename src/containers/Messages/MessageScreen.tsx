/*
 * Shows one conversation between a header and an input. A single hook supplies the conversation,
 * the messages, the text being written and the handlers; this component decides what to draw from
 * them. The middle part is an error, a skeleton or the list, while the header and the input stay
 * in place through all three.
 */
import { StyleSheet, View } from 'react-native';

import { List } from '@/components/layout/List';
import { LoadFailure } from '@/components/messages/LoadFailure';
import { CONVERSATION_PARTICIPANT } from '@/constants/conversations';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { AboveKeyboard } from '@/platform/keyboard';
import { legacyColors } from '@/theme';
import { DETAILED_PAGE, useScreenEngagementTracking } from '@/utils/analytics';

import type { ConversationMessage } from './conversations';
import { MessageHeader } from './thread/MessageHeader';
import { MessageInput } from './thread/MessageInput';
import { MessageItem } from './thread/MessageItem';
import { MessageListSkeleton } from './thread/MessageListSkeleton';
import { SystemMessage } from './thread/SystemMessage';
import { useMessageScreen } from './thread/useMessageScreen';

/**
 * Defined outside the component, so the list gets the same function on each render. Messages from
 * the system get their own look; those from other roles share one.
 */
const renderMessage = ({ item }: { item: ConversationMessage }) =>
  item.role === CONVERSATION_PARTICIPANT.SYSTEM ? (
    <SystemMessage message={item} />
  ) : (
    <MessageItem message={item} />
  );

/** Scrolls to a new message automatically if the user is near the end of the list. */
const FOLLOW_THE_END = { autoscrollToBottomThreshold: 0.2 };

/** One conversation about one boat. */
export const MessageScreen = () => {
  const thread = useMessageScreen();
  const { conversation, messages } = thread;
  useScreenEngagementTracking(DETAILED_PAGE.MESSAGE_SCREEN, { conversation_id: conversation.id });

  // The list opens at its last message: with 20 messages it starts at index 19. Rows are typed by
  // role, in line with the choice of component for each message.
  const renderMessages = () => {
    // Failure is tested before loading, so if both flags are set the user sees the error and can
    // try again.
    if (thread.hasFailed) return <LoadFailure what="Messages" retry={thread.refetch} />;
    if (thread.isLoading) return <MessageListSkeleton />;
    return (
      <List
        ref={thread.listRef}
        testID="message-list"
        data={messages}
        renderItem={renderMessage}
        keyExtractor={({ id }) => String(id)}
        getItemType={({ role }) => role}
        initialScrollIndex={messages.length - 1}
        maintainVisibleContentPosition={FOLLOW_THE_END}
        onEndReached={thread.handleOnEndReached}
        onEndReachedThreshold={0.1}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.messages}
      />
    );
  };

  // The input stands outside the switched part, so a change from skeleton to list does not remove
  // it or the text in it.
  return (
    <ScreenLayout>
      <AboveKeyboard testID="message-screen" style={styles.screen}>
        <MessageHeader conversation={conversation} />
        <View style={styles.body}>{renderMessages()}</View>
        <MessageInput
          testID="message-input"
          value={thread.newMessage}
          onChangeText={thread.setNewMessage}
          editable={thread.userInputAllowed}
          isSending={thread.isSending}
          onSubmit={thread.handleSendMessage}
          onFocus={thread.scrollToBottom}
        />
      </AboveKeyboard>
    </ScreenLayout>
  );
};

/**
 * The body takes the height left between header and input. The padding for messages goes to the
 * list's content, so it scrolls along with them.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: legacyColors.card },
  body: { flex: 1 },
  messages: { padding: 16 },
});
