import {
  mapSavedSearchPathToQuery,
  savedSearchBodyParams,
  usesCurrentLocation,
  type SavedSearchContent,
} from '@/utils/search/savedSearchPath';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';

import {
  forgetQueryParams,
  keepQueryParams,
  resetAll,
  setBodyParams,
  setNlpAppliedFields,
  setQuery,
  setSavedSearchesParams,
  setSearchTerm,
  setUseLocation,
} from './creators';
import { newSearchState } from './newSearchState';
import type { SearchSliceState } from './state';

type Dispatch = (action: { type: string }) => unknown;
type GetState = () => { search: SearchSliceState };

/** Replaces the current search by a new one. */
export const setSearchQueryAndClearBodyParams =
  (query: SearchQueryParams) =>
  (dispatch: Dispatch): void => {
    dispatch(setQuery(query, true));
    dispatch(setBodyParams({}));
  };

/** Keeps the current search aside while the user is in My Boats. */
export const saveQueryParams =
  () =>
  (dispatch: Dispatch): void => {
    dispatch(keepQueryParams());
  };

/** Brings back the search that was kept aside. */
export const restoreSearchInput =
  () =>
  (dispatch: Dispatch, getState: GetState): void => {
    const { search } = getState();
    dispatch(resetAll(''));
    dispatch(setQuery(search.savedQueryParams ?? { ...DEFAULT_SEARCH_PARAMS }));
    dispatch(setSearchTerm(search.savedSearchTerm ?? ''));
    if (search.savedNlpAppliedFields?.length) {
      dispatch(setNlpAppliedFields(search.savedNlpAppliedFields));
    }
    if (search.savedUseCurrentLocation !== null) {
      dispatch(setUseLocation(search.savedUseCurrentLocation));
    }
    dispatch(setBodyParams(search.savedBodyParams ?? {}));
    dispatch(forgetQueryParams());
  };

type SavedSearch = { id: string; name: string; search: SavedSearchContent };

/** Makes a saved search the one that My Boats shows and edits. */
export const showSavedSearch =
  ({ id, name, search }: SavedSearch) =>
  (dispatch: Dispatch): void => {
    const stored = mapSavedSearchPathToQuery(search.path);
    const useCurrentLocation = usesCurrentLocation(stored);
    const position = { lat: String(stored.lat), lon: String(stored.lon) };
    const { queryParams } = newSearchState(stored);
    dispatch(
      setSavedSearchesParams({
        id,
        name,
        query: useCurrentLocation ? { ...queryParams, ...position } : queryParams,
        bodyParams: savedSearchBodyParams(search),
        useCurrentLocation,
      }),
    );
  };

export const clearSearchInput =
  () =>
  (dispatch: Dispatch): void => {
    dispatch(resetAll(''));
    dispatch(setSearchTerm(''));
    dispatch(setQuery({ ...DEFAULT_SEARCH_PARAMS }, true));
  };
