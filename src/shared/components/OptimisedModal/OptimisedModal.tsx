import { Modal, type ModalProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

/** The platform's modal, which exists only while it is visible. */
export const OptimisedModal = ({ visible, children, ...modal }: ModalProps) =>
  visible ? (
    <Modal visible {...modal}>
      {/* A modal is a window of its own, outside the app's gesture root. */}
      <GestureHandlerRootView>{children}</GestureHandlerRootView>
    </Modal>
  ) : null;
