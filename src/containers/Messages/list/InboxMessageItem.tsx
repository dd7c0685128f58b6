/*
 * Draws one conversation as a row with the boat's picture, the other participant's name, the date,
 * the boat's name and the last message. The unread check is made once per render and drives the
 * background, the font weight and the spoken label together. Pressing the row opens the thread.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { ErrorResilientImage } from '@/components/pictures/ErrorResilientImage';
import { Text } from '@/components/texts/Text';
import { navigate, SCREENS } from '@/navigation';
import { checkIsUnread, type Conversation } from '@/queries/inbox';
import { legacyColors } from '@/theme';
import { IMAGE_SIZES, normalizeBoatImageUrl } from '@/utils/images';

import { getConversationContactDisplayName } from '../conversations';
import { formatInboxDate } from '../dates';
import { rowStyles } from './rowStyles';

/**
 * The whole conversation goes along with its id, because useMessageScreen takes it from the
 * route's parameters and fetches only the messages by id.
 */
const openConversation = (conversation: Conversation) =>
  navigate(SCREENS.MESSAGE, { id: conversation.publicId, conversation });

/**
 * The memo skips a row whose conversation is still the same object, so a conversation must be
 * replaced and not changed in place for its row to update.
 */
export const InboxMessageItem = memo(function InboxMessageItem({
  conversation,
}: {
  conversation: Conversation;
}) {
  const { boatImageUrl, friendlyName, lastMessageText, lastMessageTimestamp } = conversation;
  const isUnread = checkIsUnread(conversation);
  // This is false for a read conversation, which React Native ignores in a style array. For an
  // unread one it comes last and sets the bold weight.
  const weight = isUnread && styles.bold;
  const name = getConversationContactDisplayName(conversation);

  return (
    <Pressable
      testID="inbox-message"
      role="button"
      onPress={() => openConversation(conversation)}
      style={[rowStyles.row, isUnread ? styles.unread : styles.read]}
    >
      <ErrorResilientImage
        source={normalizeBoatImageUrl(boatImageUrl, IMAGE_SIZES.INBOX)}
        style={rowStyles.picture}
      />
      <View style={rowStyles.texts}>
        <View style={rowStyles.header}>
          <Text
            testID="inbox-message-name"
            accessibilityLabel={isUnread ? `Unread, ${name}` : undefined}
            numberOfLines={1}
            style={[styles.name, weight]}
          >
            {name}
          </Text>
          <Text style={styles.line}>{formatInboxDate(lastMessageTimestamp)}</Text>
        </View>
        <Text numberOfLines={1} style={[styles.line, weight]}>
          {friendlyName}
        </Text>
        <Text numberOfLines={1} style={[styles.line, weight]}>
          {lastMessageText}
        </Text>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  unread: { backgroundColor: legacyColors.card },
  read: { backgroundColor: '#EAEAEA' },
  bold: { fontWeight: '700' },
  name: { flex: 1, fontSize: 16 },
  line: { fontSize: 14 },
});
