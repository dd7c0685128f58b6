import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { BackKeyWindow, makeBackKey } from '@/platform/backKey';

import { PressShield, raiseShield } from './PressShield';

interface Props extends Omit<ModalProps, 'onShow'> {
  /** Runs once the modal is on screen. Focusing a field earlier does not open the keyboard. */
  onShow?: () => void;
}

const OpenModal = ({ onShow, onRequestClose, children, ...modal }: Props) => {
  const [isShown, setIsShown] = useState(false);
  const [backKey] = useState(makeBackKey);
  const handleShow = useEffectEvent(() => onShow?.());
  // Deferred to an effect: in a browser, a modal below traps the focus until this one is active.
  useEffect(() => {
    if (isShown) handleShow();
  }, [isShown]);

  return (
    <Modal
      {...modal}
      visible
      onShow={() => setIsShown(true)}
      onRequestClose={(event) => {
        // Back-key handlers inside the modal (an open sheet, for example) come first.
        if (!backKey.press()) onRequestClose?.(event);
      }}
    >
      {/* A modal is a window of its own, outside the app's gesture root. */}
      <GestureHandlerRootView>
        <BackKeyWindow value={backKey.listen}>{children}</BackKeyWindow>
        <PressShield />
      </GestureHandlerRootView>
    </Modal>
  );
};

/** The platform's modal, which exists only while it is visible. */
export const OptimisedModal = ({ visible, ...modal }: Props) => {
  useLayoutEffect(() => (visible ? raiseShield : undefined), [visible]);
  return visible ? <OpenModal {...modal} /> : null;
};
