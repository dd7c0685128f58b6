import { navigate, SCREENS, TAB_NAMES } from '@/navigation';

let isNavigated = false;
let waitingId: string | null = null;

const open = (savedsearchid: string) =>
  navigate(SCREENS.MAIN_TABS, {
    screen: TAB_NAMES.PROFILE,
    // My Boats lies beneath, so that the way back leads there.
    params: { screen: SCREENS.SAVED_SEARCH_RESULTS, params: { savedsearchid }, initial: false },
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
