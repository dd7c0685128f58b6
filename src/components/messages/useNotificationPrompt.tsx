import { crashReports } from '@/platform/crashReports';
import { openOverlay } from '@/platform/host/overlays';
import { maybeShowNotificationPrompt, type PromptAction } from '@/utils/notificationPrompt';
import { useRemoteConfigContext } from '@/utils/remoteConfig';

import { NotificationPromptModal } from './NotificationPromptModal';

/** True from the check whether a prompt is due until the user has answered it. */
let isUnderWay = false;

/**
 * Asks for notifications when that is due. The prompt stands above the whole app: the sheet or
 * page that led to it has often closed by then.
 */
export const useNotificationPrompt = (actionType: PromptAction) => {
  const { getParameter } = useRemoteConfigContext();

  const showModal = () => {
    openOverlay((close) => (
      <NotificationPromptModal
        actionType={actionType}
        onComplete={() => {
          close();
          isUnderWay = false;
        }}
      />
    ));
  };

  return async (): Promise<void> => {
    if (isUnderWay) return;
    isUnderWay = true;
    try {
      isUnderWay = await maybeShowNotificationPrompt({ getParameter, showModal });
    } catch (error) {
      isUnderWay = false;
      crashReports.recordError(error, 'Error showing notification prompt').catch(() => {});
    }
  };
};
