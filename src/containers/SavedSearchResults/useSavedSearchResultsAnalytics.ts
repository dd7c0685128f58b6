/*
 * Reports the screen view once per mount and returns handlers that report going back, sorting and
 * pressing a boat. The handlers hold no state; they read the page constants below and the id of
 * the saved search. Nothing here navigates or sorts, so the caller does that itself.
 */
import { useEffect, useMemo } from 'react';

import { getSafeItemsForFirebase } from '@/queries/search';
import {
  ACTION_LABEL,
  ACTION_TYPE,
  describePage,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  getSortMethodForAnalytics,
  LISTING_LOCATIONS,
  logInternalLink,
  logScreenView,
  SCREEN_NAMES,
  sendEvent,
  SITE_PLACE,
} from '@/utils/analytics';
import { buildBoatProductFirebase } from '@/utils/analytics/analyticsDetails';
import type { ListingSummary } from '@/utils/boats/types';

const SCREEN = SCREEN_NAMES.SAVED_SEARCH_RESULTS_SCREEN;
const PAGE = { detailed_page_name: DETAILED_PAGE.SAVED_SEARCH_RESULTS };
const LIST = { ...PAGE, item_list_name: LISTING_LOCATIONS.SEARCH_RESULTS };

interface BoatPress {
  boat: ListingSummary;
  index: number;
  count: number;
  resultsBoats: readonly ListingSummary[];
}

/** What the results of a saved search report. */
export const useSavedSearchResultsAnalytics = (savedsearchid: string) => {
  useEffect(() => {
    // A failed report is dropped here, so that it causes no unhandled rejection.
    logScreenView(SCREEN).catch(() => {});
  }, []);

  // The handlers keep their identity until the id changes, which lets them stand in dependency
  // lists.
  return useMemo(
    () => ({
      onBackNavigationAnalytics: () => {
        logInternalLink({
          action_type: ACTION_TYPE.BACK_TO_MY_BOATS,
          action_label: ACTION_LABEL.BACK,
          detailed_page_name: DETAILED_PAGE.SAVED_SEARCHES,
          ...SITE_PLACE.SAVED_SEARCH,
        }).catch(() => {});
      },
      onSortChangeAnalytics: (sort = '') =>
        sendEvent(FIREBASE_EVENTS.SORT_RESULTS, {
          ...PAGE,
          sort_method: getSortMethodForAnalytics(sort),
        }),
      // One press sends four events in this order: the chosen item, a page view, the engagement
      // and the whole list.
      onBoatPressAnalytics: ({ boat, index, count, resultsBoats }: BoatPress) => {
        const listing_id = String(boat.id);
        sendEvent(FIREBASE_EVENTS.SELECT_ITEM, {
          ...LIST,
          items: [{ ...buildBoatProductFirebase(boat), index: String(index) }],
        });
        sendEvent(FIREBASE_EVENTS.PAGE_VIEW, {
          ...describePage(`/savedsearch/${savedsearchid}`, SCREEN, PAGE.detailed_page_name),
          listing_id,
        });
        sendEvent(FIREBASE_EVENTS.USER_ENGAGEMENT, { ...PAGE, listing_id });
        // The count comes from the caller and is not taken from the length of the list, so the two
        // may differ.
        sendEvent(FIREBASE_EVENTS.VIEW_ITEM_LIST, {
          ...LIST,
          items: getSafeItemsForFirebase(resultsBoats),
          search_results_count: String(count),
        });
      },
    }),
    [savedsearchid],
  );
};
