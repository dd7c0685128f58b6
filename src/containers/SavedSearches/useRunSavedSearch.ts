/*
 * Turns a saved search into fresh search state, hands it to the caller's executeSavedSearch,
 * closes the modal if there is one, and then opens the results tab. The tab's query is read from
 * that same state's queryParams, so the tab and the executed search start from the same options.
 */
import { useCallback } from 'react';

import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import type { SavedSearchRecord } from '@/queries/savedSearches';
import type { SearchQueryParams } from '@/shared/constants/searchParams';
import { newSearchState, type SearchSliceState } from '@/shared/slices/search';
import {
  mapSavedSearchPathToBodyParams,
  withoutUnusedPosition,
} from '@/utils/search/savedSearchPath';
import { hasType } from '@/utils/search/searchCriteria';
import type { BrowseTypeEntry } from '@/utils/search/typeClass';

interface Options {
  typesMap: readonly BrowseTypeEntry[];
  executeSavedSearch: (search: SearchSliceState) => void;
  onCloseModal?: () => void;
}

export type RunSavedSearch = (
  query: SearchQueryParams,
  search: SavedSearchRecord['search'] | undefined,
) => void;

/** Makes a saved search the current one and shows its results. */
export const useRunSavedSearch = ({
  typesMap,
  executeSavedSearch,
  onCloseModal,
}: Options): RunSavedSearch =>
  useCallback(
    (query, search) => {
      const params = withoutUnusedPosition(query);
      // bodyParams stands after the spread so that it replaces what newSearchState set. Stored
      // body params win, even an empty object; only null or undefined falls back to parsing the
      // path.
      const state = {
        ...newSearchState(params, hasType(params, typesMap)),
        bodyParams: search?.bodyParams ?? mapSavedSearchPathToBodyParams(search?.path ?? ''),
      };
      executeSavedSearch(state);
      onCloseModal?.();
      navigate(SCREENS.MAIN_TABS, {
        screen: TAB_NAMES.RESULTS,
        params: { query: { selectedOptions: state.queryParams } },
      });
    },
    [typesMap, executeSavedSearch, onCloseModal],
  );
