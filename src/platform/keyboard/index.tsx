import {
  KeyboardAvoidingView,
  KeyboardController,
  KeyboardEvents,
} from 'react-native-keyboard-controller';

import type { AboveKeyboardProps } from './types';

export { KeyboardProvider } from 'react-native-keyboard-controller';

/**
 * A view that ends above the keyboard, since the window itself does not shrink. A scroll view
 * inside keeps the focused field visible. Wrap a page in it, or the content of a modal.
 */
export const AboveKeyboard = ({ top, ...view }: AboveKeyboardProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    automaticOffset={top === undefined}
    keyboardVerticalOffset={top}
    {...view}
  />
);

/** Works for any field; React Native's `Keyboard.dismiss` knows only its own text inputs. */
export const dismissKeyboard = () => void KeyboardController.dismiss();

/** Also fires for the keyboard in modals, which React Native's own events miss. */
export const onKeyboardChange = (listener: (isUp: boolean) => void) => {
  const subscriptions = [
    KeyboardEvents.addListener('keyboardDidShow', () => listener(true)),
    KeyboardEvents.addListener('keyboardDidHide', () => listener(false)),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
};
