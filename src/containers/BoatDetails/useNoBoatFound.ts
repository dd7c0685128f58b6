/*
 * Collects what a screen can offer when its boat no longer exists: three lists of other boats,
 * their view-more handlers, and a way into a new search. Only the similar boats depend on the
 * missing boat's id.
 */
import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { useBoatsYouLiked, useSimilarBoats } from '@/queries/boats';
import { useBoatsNearYou } from '@/queries/home';
import { DEFAULT_SEARCH_PARAMS } from '@/shared/constants/searchParams';

/**
 * Passes the default parameters as the selected options, so the results tab opens its filters
 * without anything taken from an earlier search.
 */
const startNewSearch = () =>
  navigate(SCREENS.MAIN_TABS, {
    screen: TAB_NAMES.RESULTS,
    params: { openFilters: true, query: { selectedOptions: DEFAULT_SEARCH_PARAMS } },
  });

/** What leads on from a boat that is gone. */
export const useNoBoatFound = (boatId: string) => {
  const { similarBoats, onViewMoreSimilarBoats } = useSimilarBoats(boatId);
  const { boatsNearYou, onViewMoreNearBoats } = useBoatsNearYou();
  const { boatsYouLiked, onViewMoreLikedBoats } = useBoatsYouLiked();
  return {
    data: { similarBoats, boatsNearYou, boatsYouLiked },
    onViewMoreSimilarBoats,
    onViewMoreNearBoats,
    onViewMoreLikedBoats,
    handleOnPressStartSearch: startNewSearch,
  };
};
