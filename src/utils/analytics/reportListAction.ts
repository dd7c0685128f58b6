import { logModalAction, SITE_PLACE } from '.';

/** Reports what the user does with a saved search of the list. Never waits and never fails. */
export const reportListAction = (type: string, label: string) => {
  logModalAction({ ...SITE_PLACE.SAVED_SEARCH_LIST, type, label }).catch(() => {});
};
