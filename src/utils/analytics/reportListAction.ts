import { logModalAction, SITE_SECTION, SITE_SUBSECTION } from '.';

/** The list of saved searches in analytics. */
export const LIST_PLACE = {
  site_section: SITE_SECTION.MY_BOATS,
  site_subsection: SITE_SUBSECTION.SAVED_SEARCH_LIST,
};

/** Reports what the user does with a saved search of the list. Never waits and never fails. */
export const reportListAction = (type: string, label: string) => {
  logModalAction({ ...LIST_PLACE, type, label }).catch(() => {});
};
