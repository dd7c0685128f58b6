/*
 * Shows one message as its date above a bubble with its text. The role decides alignment and
 * colours through isOwn, and the same test puts "Sent" or "Received" into the date's spoken label.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

import type { ConversationMessage } from '../conversations';
import { formatMessageDate } from '../dates';
import { Bubble, isOwn } from './Bubble';

const { greyText, lightGreyText, white } = legacyColors.color;

export const MessageItem = ({ message }: { message: ConversationMessage }) => {
  const { createdAt, role, text } = message;
  // A missing or unreadable timestamp gives an empty text, so the message still appears, with a
  // blank date line and a label that only says "Sent" or "Received".
  const date = formatMessageDate(createdAt);
  return (
    <View testID="message-item">
      <Text
        testID="message-date"
        // Only the side and the colour tell whose message it is.
        accessibilityLabel={`${isOwn(role) ? 'Sent' : 'Received'} ${date}`}
        style={[styles.date, isOwn(role) && styles.ownDate]}
      >
        {date}
      </Text>
      <Bubble testID="message-content" role={role}>
        <Text testID="message-text" style={[styles.text, isOwn(role) && styles.ownText]}>
          {text}
        </Text>
      </Bubble>
    </View>
  );
};

const styles = StyleSheet.create({
  date: { marginBottom: 4, fontSize: 10, color: greyText },
  ownDate: { textAlign: 'right' },
  text: { fontSize: 14, lineHeight: 20, color: lightGreyText },
  ownText: { color: white },
});
