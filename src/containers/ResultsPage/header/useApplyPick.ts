/*
 * Turns an option picked in the search modal into the current search and reports it. The callback
 * first writes the query and its title to the store, then gives the same query object to marketing
 * and to the site search log, so the reports match what was stored.
 */
import { useCallback } from 'react';

import { reportToMarketing } from '@/containers/Filters/useFilterAnalytics';
import { HOME_SEARCH_OPTIONS } from '@/containers/SearchModal/constants';
import {
  buildHomeSearchQuery,
  type HomeSearchOption,
} from '@/containers/SearchModal/searchOptions';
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
import { generateSearchDetailsForGA4 } from '@/utils/analyticsDetails';

/** Replaces the whole search by what was picked in the search modal. */
export const useApplyPick = () => {
  const dispatch = useAppDispatch();
  return useCallback(
    (option: HomeSearchOption) => {
      // The order of the spreads matters: the pick's fields override the defaults, and nothing is
      // read from the former search.
      const search = { ...DEFAULT_SEARCH_PARAMS, ...buildHomeSearchQuery(option) };
      dispatch(setSearchQueryAndClearBodyParams(search));
      dispatch(setSearchTerm(option.title));

      dispatch(reportToMarketing(search));
      const isType = option.type === HOME_SEARCH_OPTIONS.TYPE_CLASS;
      // Not awaited; the empty catch keeps a failed report from becoming an unhandled rejection.
      logSiteSearch({
        ...generateSearchDetailsForGA4(search),
        action_type: ACTION_TYPE.INTERNAL_SEARCH,
        search_type: isType ? String(option.value ?? '') : '',
        search_method: SearchMethods.ApplyFilter,
        source_page: SourcePages.Search,
        source_component: SourceComponents.ApplyButton,
        detailed_page_name: DETAILED_PAGE.SEARCH_FILTERS_SCREEN,
      }).catch(() => {});
    },
    [dispatch],
  );
};
