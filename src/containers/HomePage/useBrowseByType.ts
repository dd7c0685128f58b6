/*
 * Puts the chosen boat type in the store, reports it twice and opens the results tab. The
 * navigation carries no params, so the type travels in the store action alone.
 */
import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { setBrowseByType } from '@/shared/slices/search';
import { useAppDispatch } from '@/store/hooks';
import {
  DETAILED_PAGE,
  logSiteSearch,
  SearchMethods,
  SourceComponents,
  SourcePages,
} from '@/utils/analytics';
import { SEARCH_TYPE, trackSearchApply } from '@/utils/marketing';
import { convertArrayToStringWithLimit, type BrowseTypeEntry } from '@/utils/search/typeClass';

/** Starts a new search for the boats of a type. */
export const useBrowseByType = () => {
  const dispatch = useAppDispatch();
  return ({ name, query }: Pick<BrowseTypeEntry, 'name' | 'query'>) => {
    dispatch(setBrowseByType({ name, query }));
    // Neither report is awaited and a rejection is swallowed, so the navigation below does not
    // wait for them.
    trackSearchApply({
      screen: 'HomeSearch',
      search_type: SEARCH_TYPE.BROWSE,
      class: query.classes,
      type: [name],
    }).catch(() => {});
    // This event takes the classes joined into one string, while the one above takes them as they
    // are.
    logSiteSearch({
      action_type: 'browse by type',
      product_class: convertArrayToStringWithLimit(query.classes),
      search_type: name,
      search_method: SearchMethods.Browse,
      source_page: SourcePages.Home,
      source_component: SourceComponents.BrowseTypes,
      detailed_page_name: DETAILED_PAGE.HOME_SCREEN,
    }).catch(() => {});
    navigate(SCREENS.MAIN_TABS, { screen: TAB_NAMES.RESULTS });
  };
};
