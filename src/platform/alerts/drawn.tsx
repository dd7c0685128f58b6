import { note } from '@/platform/standIn';

import { openOverlay } from '../host/overlays';
import { AlertDialog } from './AlertDialog';
import type { ShowAlert } from './types';

export const showAlert: ShowAlert = (title, message, buttons, options) => {
  note(
    'device.showAlert',
    title,
    message,
    buttons?.map(({ text }) => text),
  );
  openOverlay((close) => (
    <AlertDialog
      title={title}
      message={message}
      buttons={buttons?.length ? buttons : [{ text: 'OK' }]}
      onPress={(button) => {
        close();
        button.onPress?.();
      }}
      onDismiss={() => {
        if (!options?.cancelable) return;
        close();
        options.onDismiss?.();
      }}
    />
  ));
};
