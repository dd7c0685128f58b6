/*
 * Maps the current route's name to an analytics page by substring, testing saved-search results
 * first and falling back to search results when neither test matches.
 */
import { SCREENS, useRouteName } from '@/navigation';
import { DETAILED_PAGE } from '@/utils/analytics';

/** The analytics page that a component stands on. */
export const useRouteContext = () => {
  const name = useRouteName() ?? SCREENS.RESULTS;
  if (name.includes(SCREENS.SAVED_SEARCH_RESULTS)) return DETAILED_PAGE.SAVED_SEARCH_RESULTS;
  if (name.includes(SCREENS.SINGLE_LISTING)) return DETAILED_PAGE.BOAT_DETAILS;
  return DETAILED_PAGE.SEARCH_RESULTS;
};
