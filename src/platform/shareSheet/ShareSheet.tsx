/*
 * Draws a sheet that offers a text to three targets: the clipboard, a text message and a mail. A
 * press on a target sends the text and, once that has settled, successful or not, calls `onEnd`
 * with the target's name in lower case. A press on the backdrop or the system's request to close
 * calls `onEnd` with nothing. The sheet keeps no state and does not hide itself, so whoever
 * renders it has to remove it in `onEnd`.
 */
import Copy from 'lucide-react-native/icons/copy';
import Mail from 'lucide-react-native/icons/mail';
import MessageSquare from 'lucide-react-native/icons/message-square';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';

import { clipboard } from '@/platform/clipboard';
import { links } from '@/platform/links';

interface Props {
  title?: string;
  /**
   * Sent whole, though the sheet shows at most three lines of it.
   */
  text: string;
  /** Called with the chosen target, or without one when the sheet was dismissed. */
  onEnd: (target?: string) => void;
}

/**
 * The name is the label, the list key and, in lower case, what `onEnd` receives: 'Copy' arrives as
 * 'copy'. So names must be unique, and renaming one changes the answer. Each `send` must return a
 * promise, because the press handler chains `finally` to it.
 */
const TARGETS = [
  { name: 'Copy', Icon: Copy, send: (text: string) => clipboard.setText(text) },
  {
    name: 'Messages',
    Icon: MessageSquare,
    // Encoded, since a bare "&" or "#" would cut the body short: "Tom & Jo" becomes
    // "Tom%20%26%20Jo".
    send: (text: string) => links.open(`sms:?body=${encodeURIComponent(text)}`),
  },
  {
    name: 'Mail',
    Icon: Mail,
    // No address stands before the "?", so the recipient is left for the user to fill in.
    send: (text: string) => links.open(`mailto:?body=${encodeURIComponent(text)}`),
  },
];

export const ShareSheet = ({ title = 'Share', text, onEnd }: Props) => (
  <Modal transparent animationType="slide" onRequestClose={() => onEnd()}>
    <Pressable style={styles.backdrop} onPress={() => onEnd()} accessible={false} />
    <View style={styles.sheet} role="dialog" aria-label={title}>
      <View style={styles.handle} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text} numberOfLines={3}>
        {text}
      </Text>
      <View style={styles.targets}>
        {TARGETS.map(({ name, Icon, send }) => (
          <Pressable
            key={name}
            role="button"
            aria-label={name}
            style={styles.target}
            onPress={() => send(text).finally(() => onEnd(name.toLowerCase()))}
          >
            <View style={styles.circle}>
              <Icon size={24} color="#00515C" />
            </View>
            <Text style={styles.name}>{name}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  </Modal>
);

/**
 * The radius of `circle` is half its width, 28 of 56, which makes it round; change them together.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: {
    gap: 12,
    padding: 24,
    paddingTop: 12,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: '#F7F9FB',
  },
  handle: {
    alignSelf: 'center',
    width: 32,
    height: 4,
    marginBottom: 8,
    borderRadius: 2,
    backgroundColor: '#C3CBD3',
  },
  title: { fontFamily: 'Roboto', fontWeight: '500', fontSize: 18, color: '#1B2733' },
  text: {
    padding: 16,
    borderRadius: 12,
    backgroundColor: '#E8EDF2',
    fontFamily: 'Roboto',
    fontSize: 14,
    lineHeight: 20,
    color: '#3E4C59',
  },
  targets: { flexDirection: 'row', gap: 24, paddingVertical: 8 },
  target: { alignItems: 'center', gap: 8 },
  circle: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: '#D5E8EA',
  },
  name: { fontFamily: 'Roboto', fontSize: 12, color: '#3E4C59' },
});
