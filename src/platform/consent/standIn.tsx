import { onTestEvent, recorded, testValue } from '@/platform/standIn';

import { openOverlay } from '../host/overlays';
import { ConsentDialog } from './ConsentDialog';
import { everyPurpose, onStatusChange, readStatus, saveStatus } from './status';
import type { ConsentService, Purposes } from './types';

onTestEvent<{ purposes: Purposes }>('consentChanged', ({ purposes }) => void saveStatus(purposes));

const rules = () => testValue<{ regulation?: string; collect?: boolean }>('consent', {});

/** From the press that asks for a dialog until it is closed. */
let isShown = false;

const show = async (title: string, hasChoices: boolean) => {
  if (isShown) return;
  isShown = true;
  const purposes = (await readStatus().catch(() => null)) ?? everyPurpose(false);
  openOverlay((closeOverlay) => {
    const close = () => {
      closeOverlay();
      isShown = false;
    };
    return (
      <ConsentDialog
        title={title}
        purposes={purposes}
        hasChoices={hasChoices}
        onClose={close}
        onSave={(chosen) => {
          close();
          void saveStatus(chosen);
        }}
      />
    );
  });
};

const showNotice = () => show('Your privacy', false);

/** Without the consent SDK, the app draws the notice and stores the choices itself. */
export const consent: ConsentService = {
  ...recorded('didomi', {
    initialise: async () => {},
    getRegulation: async () => rules().regulation ?? 'none',
    shouldCollectStatus: async () => rules().collect ?? false,
    agreeToAll: () => saveStatus(everyPurpose(true)),
    setUpInterface: showNotice,
    showNotice,
    showPreferences: () => show('Privacy preferences', true),
    getUserStatus: async () => ({ purposes: (await readStatus()) ?? {} }),
  }),
  onChanged: onStatusChange,
};
export type * from './types';
