/*
 * Turns a picked option into a search: the query and the title go to the store, and the results
 * tab opens with the same two as its params. An option without a boat type class is also reported
 * to analytics as a make.
 */
import {
  buildHomeSearchQuery,
  type HomeSearchOption,
} from '@/containers/SearchModal/searchOptions';
import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { DEFAULT_SEARCH_PARAMS } from '@/shared/constants/searchParams';
import { setSearchQueryAndClearBodyParams, setSearchTerm } from '@/shared/slices/search';
import { useAppDispatch } from '@/store/hooks';
import {
  ACTION_TYPE,
  DETAILED_PAGE,
  logSiteSearch,
  SearchMethods,
  SourceComponents,
  SourcePages,
} from '@/utils/analytics';
import { SEARCH_TYPE, trackSearchApply } from '@/utils/marketing';

/**
 * Neither report is awaited and a rejection is swallowed, so failed analytics do not stop the
 * search.
 */
const reportMake = (make: string) => {
  logSiteSearch({
    action_type: ACTION_TYPE.INTERNAL_SEARCH,
    product_make: make,
    search_method: SearchMethods.SimpleSearch,
    source_page: SourcePages.Home,
    source_component: SourceComponents.HomeSearchForm,
    detailed_page_name: DETAILED_PAGE.HOME_SCREEN,
  }).catch(() => {});
  trackSearchApply({
    screen: 'HomeSearch',
    make: [make],
    search_type: SEARCH_TYPE.HOME_SEARCH,
  }).catch(() => {});
};

/** Searches for what was picked in the search modal. */
export const useApplyOption = () => {
  const dispatch = useAppDispatch();
  return (option: HomeSearchOption) => {
    const { title } = option;
    // The option's fields come last and win over the defaults; what the option does not set keeps
    // its default.
    const selectedOptions = { ...DEFAULT_SEARCH_PARAMS, ...buildHomeSearchQuery(option) };
    dispatch(setSearchQueryAndClearBodyParams(selectedOptions));
    dispatch(setSearchTerm(title));
    if (!selectedOptions.multiFacetedBoatTypeClass) reportMake(title);
    navigate(SCREENS.MAIN_TABS, {
      screen: TAB_NAMES.RESULTS,
      params: { query: { selectedOptions }, searchTerm: title },
    });
  };
};
