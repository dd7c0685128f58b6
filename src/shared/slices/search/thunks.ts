/*
 * Moves searches between three places in the slice: the main search, the copy kept aside during My
 * Boats, and the saved search shown there. The thunks only read state and dispatch creators
 * synchronously, so the order of the dispatches is the order in which the state changes. A saved
 * search carries its own unit in uom, and is converted to the length unit of the settings before
 * it is dispatched.
 */
import {
  mapSavedSearchPathToQuery,
  savedSearchBodyParams,
  usesCurrentLocation,
  type SavedSearchContent,
} from '@/utils/search/savedSearchPath';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';
import { convertSearchUnits, type LengthUnit } from '@/utils/search/units';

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
  takeSavedSearch,
} from './creators';
import { newSearchState } from './newSearchState';
import type { SearchSliceState } from './state';

type Dispatch = (action: { type: string }) => unknown;
type GetState = () => { search: SearchSliceState };
/**
 * Just the part of the state that unit conversion needs, while GetState covers the thunk that
 * reads the search slice.
 */
type GetUnits = () => { settings: { settings: { length: LengthUnit } } };

/** Replaces the current search by a new one. */
export const setSearchQueryAndClearBodyParams = (query: SearchQueryParams) => setQuery(query, true);

/** Runs a saved search, which kept the units that it was saved with. */
export const executeSavedSearch =
  (search: SearchSliceState) =>
  (dispatch: Dispatch, getState: GetUnits): void => {
    const { length } = getState().settings.settings;
    dispatch(takeSavedSearch(convertSearchUnits(search, search.queryParams.uom, length)));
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
    // Read once, before the reset, so the kept values are at hand whatever resetAll does to the
    // state.
    const { search } = getState();
    dispatch(resetAll(''));
    dispatch(setQuery(search.savedQueryParams ?? { ...DEFAULT_SEARCH_PARAMS }));
    dispatch(setSearchTerm(search.savedSearchTerm ?? ''));
    // Null and an empty list are both skipped, as there are no fields to mark.
    if (search.savedNlpAppliedFields?.length) {
      dispatch(setNlpAppliedFields(search.savedNlpAppliedFields));
    }
    // Compared with null because false is a decision too and has to be restored, while null means
    // that nothing was decided.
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
  (dispatch: Dispatch, getState: GetUnits): void => {
    const { length } = getState().settings.settings;
    const stored = mapSavedSearchPathToQuery(search.path);
    const useCurrentLocation = usesCurrentLocation(stored);
    // Joins the query only when useCurrentLocation holds, since a missing coordinate would become
    // the text "undefined" here.
    const position = { lat: String(stored.lat), lon: String(stored.lon) };
    const state = { ...newSearchState(stored), bodyParams: savedSearchBodyParams(search) };
    // Converts after newSearchState has built the query, because the unit to convert from is read
    // from that query.
    const { queryParams, bodyParams } = convertSearchUnits(state, state.queryParams.uom, length);
    dispatch(
      setSavedSearchesParams({
        id,
        name,
        query: useCurrentLocation ? { ...queryParams, ...position } : queryParams,
        bodyParams,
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
