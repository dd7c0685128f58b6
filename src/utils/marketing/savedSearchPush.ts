import { navigateToMyBoats, SCREENS } from '@/navigation';
import { MY_BOATS_TABS } from '@/shared/constants/texts';

let isNavigated = false;
let waitingId: string | null = null;

const open = (savedsearchid: string) =>
  navigateToMyBoats(MY_BOATS_TABS.Saved, {
    name: SCREENS.SAVED_SEARCH_RESULTS,
    params: { savedsearchid },
  });

/** A push may open the app before there is a screen to stand on: its search then waits. */
export const openSavedSearch = (id: string) => {
  if (isNavigated) open(id);
  else waitingId = id;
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
