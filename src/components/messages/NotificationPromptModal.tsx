/*
 * Shows a dialog with two answers, and counts a press outside it or a close request from the
 * system as a dismissal. Each of these goes through `answer`, which first tells the owner to
 * finish and then runs the matching handler from `notificationPrompt`. The component has no
 * visibility state of its own: it is open for as long as it is mounted.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { crashReports } from '@/platform/crashReports';
import {
  handleAccidentalDismiss,
  handleGoToSettings,
  handleNoThanks,
  type PromptAction,
} from '@/utils/notificationPrompt';

import { OptimisedModal } from '../sheets/OptimisedModal';
import { Text } from '../texts/Text';

interface Props {
  /**
   * Passed on only when the prompt is dismissed; the two buttons do not use it.
   */
  actionType: PromptAction;
  /** Runs after any answer. */
  onComplete: () => void;
}

/** Asks the user to turn notifications on, which only the system's settings can do. */
export const NotificationPromptModal = ({ actionType, onComplete }: Props) => {
  // Does not reject when `save` fails: the error goes to the crash reports under the text in
  // `failure`. This lets callers drop the promise.
  const answer = async (save: () => Promise<void>, failure: string) => {
    // Comes before the wait, so that a slow or failing `save` cannot keep the dialog on the
    // screen.
    onComplete();
    try {
      await save();
    } catch (error) {
      // The empty catch keeps a failed report from becoming an unhandled rejection.
      crashReports.recordError(error, failure).catch(() => {});
    }
  };
  // Shared by the overlay and `onRequestClose`, so the Android back key and a press beside the
  // card count as the same answer.
  const dismiss = () =>
    void answer(
      () => handleAccidentalDismiss(actionType),
      'Error in notification prompt handleAccidentalDismiss',
    );

  return (
    <OptimisedModal visible transparent animationType="fade" onRequestClose={dismiss}>
      <View style={styles.page}>
        <Pressable
          testID="notification_prompt_overlay"
          accessible={false}
          focusable={false}
          onPress={dismiss}
          style={styles.overlay}
        />
        <View role="alertdialog" style={styles.card}>
          <Text role="heading" style={styles.title}>
            {TITLE}
          </Text>
          <Text style={styles.body}>{BODY}</Text>
          <View style={styles.actions}>
            <Action
              text="NO THANKS"
              color="#808080"
              onPress={() => answer(handleNoThanks, 'Error in notification prompt handleNoThanks')}
            />
            <Action
              text="YES, GO TO SETTINGS"
              color="#1B6497"
              onPress={() =>
                answer(handleGoToSettings, 'Error in notification prompt handleGoToSettings')
              }
            />
          </View>
        </View>
      </View>
    </OptimisedModal>
  );
};

/**
 * These constants and `Action` stand below the component that uses them, which works because they
 * are read only when it renders, after the module has loaded.
 */
const TITLE = 'Stay Updated on Your Boat Search';
const BODY =
  'Make sure to turn on your notifications to receive updates about price drops, new listings, and seller messages.';

const Action = ({
  text,
  color,
  onPress,
}: {
  text: string;
  color: string;
  /**
   * May return a promise, as `answer` does; the result is dropped.
   */
  onPress: () => unknown;
}) => (
  <Pressable
    accessibilityRole="button"
    android_ripple={{ color: '#ccc' }}
    onPress={() => void onPress()}
    style={styles.action}
  >
    <Text style={[styles.actionText, { color }]}>{text}</Text>
  </Pressable>
);

/**
 * On a window 360 wide the card gets 360 - 32 = 328 and its contents 328 - 48 = 280. `flexWrap`
 * puts the second button on a new line when both do not fit.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  overlay: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    width: '100%',
    maxWidth: 380,
    paddingTop: 24,
    paddingHorizontal: 24,
    paddingBottom: 16,
    borderRadius: 16,
    backgroundColor: 'white',
    elevation: 6,
  },
  title: { color: 'black', fontFamily: 'Roboto', fontSize: 18, fontWeight: '500', lineHeight: 21 },
  body: { marginTop: 12, color: 'black', fontSize: 16, lineHeight: 19 },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 8,
    marginTop: 16,
  },
  action: { height: 48, justifyContent: 'center', paddingHorizontal: 8 },
  actionText: { fontSize: 14, fontWeight: '700', letterSpacing: 1 },
});
