/*
 * Shows a system notice as a dated card with a logo, turning its Markdown into HTML for HtmlText
 * to draw. The parser is a separate Marked instance, so its rules don't affect other users of the
 * library. Its two HTML hooks return undefined on purpose: on false, Marked would fall back to its
 * own HTML rules.
 */
import { Marked } from 'marked';
import { useMemo } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';

import { icons } from '@/components/icons';
import { HtmlText } from '@/components/texts/HtmlText';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

import type { ConversationMessage } from '../conversations';
import { formatMessageDate } from '../dates';

/** HTML inside a notice is text like any other. */
const markdown = new Marked({ tokenizer: { html: () => undefined, tag: () => undefined } });

/** A notice from the marketplace itself. */
export const SystemMessage = ({ message }: { message: ConversationMessage }) => {
  // Parsing runs again only when the text changes. With async off, the result is a string and not
  // a promise, and a notice without text becomes an empty one.
  const html = useMemo(() => markdown.parse(message.text ?? '', { async: false }), [message.text]);
  return (
    <View testID="system-message-protection" style={styles.place}>
      <Text testID="system-message-date" style={styles.date}>
        {formatMessageDate(message.createdAt)}
      </Text>
      <View style={styles.card}>
        <icons.QMLogoSystemMessage testID="system-message-qm-logo" width={130} height={25} />
        <HtmlText testID="system-message-text-markdown" html={html} look={LOOK} />
      </View>
    </View>
  );
};

const { greyText, gray1, white } = legacyColors.color;

const styles = StyleSheet.create({
  place: { alignItems: 'flex-start', marginBottom: 16 },
  date: { marginBottom: 4, fontSize: 10, color: greyText },
  card: {
    width: 250,
    padding: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: gray1,
    backgroundColor: white,
  },
});

const heading = (fontSize: number): TextStyle => ({ fontSize, fontWeight: '700' });

/**
 * Kept outside the component so that HtmlText gets the same object on each render.
 */
const LOOK = {
  block: { marginVertical: 10 },
  text: { fontSize: 14, lineHeight: 20, letterSpacing: 0 },
  bold: { fontWeight: '700' },
  headings: [14, 16, 15, 14, 13, 12].map(heading),
} as const;
