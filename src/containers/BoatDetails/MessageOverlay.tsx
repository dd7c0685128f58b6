/*
 * Covers its parent with a title bar, the boat's name and a notice that messages cannot be sent
 * yet. It keeps no state: the close button and the back key both call handleCloseButton, and the
 * layer goes when the parent stops rendering it.
 */
import { useIsFocused } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useBackKey } from '@/platform/backKey';
import { icons } from '@/shared/components/icons';
import { legacyColors, ThemedText } from '@/theme';
import type { NormalizedBoatDetails } from '@/utils/boats/details';
import { formatBoatProductName } from '@/utils/boats/texts';

import { TopBar } from './TopBar';

interface Props {
  boat: NormalizedBoatDetails;
  /**
   * Has to lead to this component being unmounted, since nothing in here hides it.
   */
  handleCloseButton: () => void;
}

/** Where the message to the seller is written. */
export const MessageOverlay = ({ boat, handleCloseButton }: Props) => {
  // Returning true marks the key press as handled, so that it does not also leave the screen. The
  // focus condition matters because a screen can stay mounted under another one, where it should
  // not take the key.
  useBackKey(() => {
    handleCloseButton();
    return true;
  }, useIsFocused());

  return (
    <SafeAreaView testID="message_overlay" edges={['bottom']} style={styles.layer}>
      <TopBar
        renderTitle={() => <ThemedText variant="pageTitle">Message</ThemedText>}
        renderRight={() => (
          <Pressable
            testID="close_button"
            role="button"
            accessibilityLabel="Close Button"
            hitSlop={16}
            onPress={handleCloseButton}
            style={styles.close}
          >
            <icons.CloseButtonIcon size={15} />
          </Pressable>
        )}
      />
      <View style={styles.content}>
        <ThemedText variant="boatname">{formatBoatProductName(boat)}</ThemedText>
        <ThemedText variant="bodyDefault">Messages cannot be sent yet.</ThemedText>
      </View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 4, backgroundColor: legacyColors.card },
  close: { flex: 1, alignItems: 'flex-end' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 20 },
});
