import {
  KeyboardAvoidingView,
  KeyboardController,
  KeyboardEvents,
} from 'react-native-keyboard-controller';

import type { AboveKeyboardProps } from './types';

export { KeyboardProvider } from 'react-native-keyboard-controller';

/**
 * Ends where the keyboard begins: the window does not shrink for it. A scroll view inside keeps the
 * field that has the focus in sight by itself. Stands around a page, or inside its modal.
 */
export const AboveKeyboard = ({ top, ...view }: AboveKeyboardProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    automaticOffset={top === undefined}
    keyboardVerticalOffset={top}
    {...view}
  />
);

/** Takes it from any field; the toolkit's own function knows only the toolkit's fields. */
export const dismissKeyboard = () => void KeyboardController.dismiss();

/** Tells of the keyboard in modals, too, which the toolkit's own events do not. */
export const onKeyboardChange = (listener: (isUp: boolean) => void) => {
  const subscriptions = [
    KeyboardEvents.addListener('keyboardDidShow', () => listener(true)),
    KeyboardEvents.addListener('keyboardDidHide', () => listener(false)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
};
