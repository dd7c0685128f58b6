import { useLayoutEffect } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { PressShield, raiseShield } from './PressShield';

/** The platform's modal, which exists only while it is visible. */
export const OptimisedModal = ({ visible, children, ...modal }: ModalProps) => {
  useLayoutEffect(() => (visible ? raiseShield : undefined), [visible]);

  return visible ? (
    <Modal visible {...modal}>
      {/* A modal is a window of its own, outside the app's gesture root. */}
      <GestureHandlerRootView>
        {children}
        <PressShield />
      </GestureHandlerRootView>
    </Modal>
  ) : null;
};
