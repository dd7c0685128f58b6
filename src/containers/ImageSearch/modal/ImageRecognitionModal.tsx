import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { OptimisedModal } from '@/shared/components/sheets/OptimisedModal';
import { legacyColors } from '@/theme';

import { ModalBody } from './ModalBody';
import { ModalFooter } from './ModalFooter';
import { ModalHeader } from './ModalHeader';
import { useModalState } from './useModalState';

/** Follows the chosen photo of the page around it, from the preview to the results. */
export const ImageRecognitionModal = () => {
  const { isVisible, header, handleClose, ...modal } = useModalState();
  return (
    <OptimisedModal
      visible={isVisible}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
    >
      <SafeAreaView style={styles.window}>
        <Pressable
          testID="background-pressable"
          accessible={false}
          style={styles.backdrop}
          onPress={handleClose}
        >
          <View style={styles.backdrop} />
        </Pressable>
        <View testID="modal" role="dialog" aria-label={header} aria-modal style={styles.card}>
          <ModalHeader title={header} onClose={handleClose} />
          <ModalBody {...modal} />
          <ModalFooter {...modal} />
        </View>
      </SafeAreaView>
    </OptimisedModal>
  );
};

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
});
