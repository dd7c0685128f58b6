import { Modal, type ModalProps } from 'react-native';

/** The platform's modal, which exists only while it is visible. */
export const OptimisedModal = ({ visible, ...modal }: ModalProps) =>
  visible ? <Modal visible {...modal} /> : null;
