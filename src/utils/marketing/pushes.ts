import { navigateToMyBoats, SCREENS } from '@/navigation';
import { marketing } from '@/platform/marketing';
import { MY_BOATS_TABS } from '@/shared/constants/texts';

import { loggers } from '../logging';

let isNavigated = false;
let waitingId: string | null = null;

const open = (savedsearchid: string) =>
  navigateToMyBoats(MY_BOATS_TABS.Saved, {
    name: SCREENS.SAVED_SEARCH_RESULTS,
    params: { savedsearchid },
  });

/** The saved search that the last push tells about, if it does. */
const lastPushedSearch = async (): Promise<string | null> => {
  try {
    const searchId = (await marketing.getLastPushPayload())?.search_id;
    return typeof searchId === 'string' && searchId.trim() ? searchId : null;
  } catch (error) {
    loggers.iterable.error('Error getting last push payload', error);
    return null;
  }
};

/** Opens what the last push is about. False if it has only its link, which then leads on. */
export const followLastPush = async (): Promise<boolean> => {
  const id = await lastPushedSearch();
  if (id === null) return false;
  // A push may open the app before there is a screen to stand on: its search then waits.
  if (isNavigated) open(id);
  else waitingId = id;
  return true;
};

/** Called after the first navigation that follows a sign-in or a restored session. */
export const followWaitingPush = () => {
  isNavigated = true;
  if (waitingId !== null) open(waitingId);
  waitingId = null;
};

/** After a sign-out nothing is followed until the next first navigation. */
export const forgetWaitingPush = () => {
  isNavigated = false;
  waitingId = null;
};
