/*
 * Gathers other boats and the ways onward for a search without results.
 */
import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { useBoatsYouLiked } from '@/queries/boats';
import { useBoatsNearYou } from '@/queries/home';

/**
 * The target is nested: the outer screen holds the tabs, and `params` reach the results tab,
 * asking it to open the filters.
 */
const startNewSearch = () =>
  navigate(SCREENS.MAIN_TABS, { screen: TAB_NAMES.RESULTS, params: { openFilters: true } });

/** What helps on when a search finds nothing. */
export const useNoResultsFound = () => {
  const { boatsNearYou, onViewMoreNearBoats } = useBoatsNearYou();
  const { boatsYouLiked, onViewMoreLikedBoats } = useBoatsYouLiked();
  return {
    data: { boatsNearYou, boatsYouLiked },
    onViewMoreLikedBoats,
    onViewMoreNearBoats,
    onHandleNewSearch: startNewSearch,
  };
};
