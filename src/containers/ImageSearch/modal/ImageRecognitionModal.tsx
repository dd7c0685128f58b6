/*
 * Draws the image search dialog over a dimmed backdrop: a title bar, a body and a row of buttons
 * stacked in one card. It keeps no state of its own. useModalState derives visibility, title and
 * handlers from the shared image search state, and the rest of its result is spread into body and
 * footer, which each take what they need. The close button, a press on the backdrop and the
 * system's close request share one handler.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { icons } from '@/components/icons';
import { OptimisedModal } from '@/components/sheets/OptimisedModal';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

import { ModalBody } from './ModalBody';
import { ModalFooter } from './ModalFooter';
import { useModalState } from './useModalState';

interface ModalHeaderProps {
  title?: string;
  onClose: () => void;
}

/**
 * The title takes all the free width, so the close button stays at the right edge even when a
 * state has no title.
 */
const ModalHeader = ({ title, onClose }: ModalHeaderProps) => (
  <View testID="image-recognition-modal-header" style={styles.header}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Pressable
      testID="close-button"
      accessibilityRole="button"
      accessibilityLabel="Close"
      style={styles.close}
      onPress={onClose}
    >
      <icons.CloseButtonIcon size={16} color={legacyColors.color.text} />
    </Pressable>
  </View>
);

/** Follows the chosen photo of the page around it, from the preview to the results. */
export const ImageRecognitionModal = () => {
  // The body and footer get their props through this rest object, so a prop added to either has to
  // be returned by useModalState as well.
  const { isVisible, header, handleClose, ...modal } = useModalState();
  return (
    <OptimisedModal
      visible={isVisible}
      transparent
      animationType="fade"
      onRequestClose={() => void handleClose()}
    >
      <SafeAreaView style={styles.window}>
        <Pressable
          testID="background-pressable"
          accessible={false}
          focusable={false}
          style={styles.backdrop}
          onPress={handleClose}
        >
          <View style={styles.backdrop} />
        </Pressable>
        <View testID="modal" style={styles.card}>
          <ModalHeader title={header} onClose={handleClose} />
          <ModalBody {...modal} />
          <ModalFooter {...modal} />
        </View>
      </SafeAreaView>
    </OptimisedModal>
  );
};

/**
 * The backdrop comes before the card in the tree, so the card lies on top and receives its own
 * touches. The card's bottom offset lifts it 50 above the centre.
 */
const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: legacyColors.transparentModalBackground,
  },
  card: {
    width: 355,
    maxWidth: '100%',
    bottom: 50,
    borderRadius: 16,
    backgroundColor: legacyColors.main,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.3)',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 54,
    maxHeight: 78,
    paddingLeft: 16,
    paddingRight: 4,
  },
  title: {
    flex: 1,
    fontSize: 18,
    fontWeight: '700',
    color: legacyColors.color.greyText,
  },
  close: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
