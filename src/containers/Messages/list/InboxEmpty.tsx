/*
 * Shows a fixed title and subtitle on a card, which InboxList puts in place of its rows once
 * loading has ended without conversations.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { INBOX_CONVERSATIONS } from '@/constants/conversations';
import { legacyColors } from '@/theme';

export const InboxEmpty = () => (
  <View testID="inbox-empty" style={styles.card}>
    <Text style={styles.title}>{INBOX_CONVERSATIONS.EMPTY_LIST_TITLE}</Text>
    <Text style={styles.subtitle}>{INBOX_CONVERSATIONS.EMPTY_LIST_SUBTITLE}</Text>
  </View>
);

/**
 * The card brings its own side margins, because the list around it pads its content only above and
 * below.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 8,
    marginTop: 60,
    marginHorizontal: 24,
    padding: 24,
    borderRadius: 12,
    backgroundColor: legacyColors.card,
  },
  title: { fontSize: 16, fontWeight: '600', textAlign: 'center' },
  subtitle: {
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: legacyColors.font.placeHolder,
  },
});
