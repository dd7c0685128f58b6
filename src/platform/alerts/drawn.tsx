/*
 * Shows an alert as an overlay and remembers in module state how to dismiss it, so that the next
 * call can replace it.
 */
import { note } from '@/platform/standIn';

import { openOverlay } from '../host/overlays';
import { AlertDialog } from './AlertDialog';
import type { ShowAlert } from './types';

/** Android shows one alert at a time: the next one takes its place. */
let dismissShown: (() => void) | undefined;

export const showAlert: ShowAlert = (title, message, buttons, options) => {
  note(
    'device.showAlert',
    title,
    message,
    buttons?.map(({ text }) => text),
  );
  // Has to run before this alert registers itself, since closing the old one clears
  // `dismissShown`.
  dismissShown?.();
  const closeOverlay = openOverlay(() => (
    <AlertDialog
      title={title}
      message={message}
      buttons={buttons?.length ? buttons : [{ text: 'OK' }]}
      onPress={(button) => {
        // Closes first, so that an alert opened by the button's callback is not forgotten by this
        // `close`.
        close();
        button.onPress?.();
      }}
      onDismiss={() => {
        if (options?.cancelable) dismiss();
      }}
    />
  ));
  const close = () => {
    dismissShown = undefined;
    closeOverlay();
  };
  const dismiss = () => {
    close();
    options?.onDismiss?.();
  };
  dismissShown = dismiss;
};
