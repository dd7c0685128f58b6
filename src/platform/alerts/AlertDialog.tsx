/*
 * Draws an alert as a transparent modal with a dimmed backdrop, a title, a message and a row of
 * buttons. It keeps no state and never closes itself: presses go out through `onPress` and
 * `onDismiss`, and the alert stays until its owner stops rendering it.
 */
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';

import type { AlertButton } from './types';

interface Props {
  title: string;
  message?: string;
  buttons: AlertButton[];
  /**
   * Receives the whole button. The dialog does not call the button's own `onPress`, so the owner
   * has to.
   */
  onPress: (button: AlertButton) => void;
  /**
   * Requested by a press on the backdrop and by the modal's close request, such as Android's back
   * key. The owner decides whether the alert may close.
   */
  onDismiss: () => void;
}

/**
 * The backdrop is a sibling before the dialog, not its parent, so a press on the dialog's own text
 * does not dismiss it. Button texts serve as React keys and have to differ within one alert.
 */
export const AlertDialog = ({ title, message, buttons, onPress, onDismiss }: Props) => (
  <Modal transparent animationType="fade" onRequestClose={onDismiss}>
    <View style={styles.page}>
      <Pressable style={styles.backdrop} onPress={onDismiss} accessible={false} />
      <View style={styles.dialog} role="alertdialog" aria-label={title}>
        {title !== '' && <Text style={styles.title}>{title}</Text>}
        {!!message && <Text style={styles.message}>{message}</Text>}
        <View style={styles.buttons}>
          {buttons.map((button) => (
            <Pressable
              key={button.text}
              role="button"
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
              onPress={() => onPress(button)}
            >
              <Text style={styles.buttonText}>{button.text}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  </Modal>
);

/**
 * The page's padding keeps the dialog off the edges: a window 360 wide leaves 360 - 2 * 24 = 312,
 * while one 800 wide is capped at 340.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  dialog: {
    width: '100%',
    maxWidth: 340,
    borderRadius: 4,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 11px 15px rgba(0, 0, 0, 0.2), 0 24px 38px rgba(0, 0, 0, 0.14)',
  },
  title: {
    paddingHorizontal: 24,
    paddingTop: 18,
    fontFamily: 'Roboto',
    fontWeight: '500',
    fontSize: 20,
    lineHeight: 26,
    color: 'rgba(0, 0, 0, 0.87)',
  },
  message: {
    paddingHorizontal: 24,
    paddingTop: 12,
    fontFamily: 'Roboto',
    fontSize: 16,
    lineHeight: 22,
    color: 'rgba(0, 0, 0, 0.6)',
  },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    padding: 8,
    paddingTop: 20,
  },
  button: { minWidth: 64, minHeight: 36, paddingHorizontal: 8, justifyContent: 'center' },
  pressed: { backgroundColor: 'rgba(37, 102, 176, 0.12)' },
  buttonText: {
    fontFamily: 'Roboto',
    fontWeight: '500',
    fontSize: 14,
    textAlign: 'center',
    color: '#2566B0',
  },
});
