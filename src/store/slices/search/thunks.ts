/*
 * Brings links and saved searches into the user's length unit and then starts or shows them. Each
 * thunk reads the unit from the settings slice, converts, and ends in one plain action, so the
 * reducer never sees unconverted numbers. Two of them replace the main search through beginSearch;
 * showSavedSearch fills the separate fields of My Boats.
 */
import type { SavedSearchContent } from '@/utils/search/savedSearchPath';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';
import { convertSearchUnits, type LengthUnit } from '@/utils/search/units';

import { beginSearch, setSavedSearchesParams } from './creators';
import { readSavedSearch } from './readSavedSearch';

/**
 * These ask for no more than the thunks use, so a store with just the search and settings slices
 * will do.
 */
type Dispatch = (action: { type: string }) => unknown;
type GetUnits = () => { settings: { settings: { length: LengthUnit } } };

/** Runs the search that a web address holds: everywhere, unless it names a place. */
export const beginWebSearch =
  (params: SearchQueryParams) =>
  (dispatch: Dispatch, getState: GetUnits): void => {
    const { length } = getState().settings.settings;
    // The defaults come first, so that fields in params win over them.
    const search = { queryParams: { ...DEFAULT_SEARCH_PARAMS, ...params }, bodyParams: {} };
    // Without uom the numbers count as feet: for a user of meters, a lengthMin of '20' becomes
    // '6.09'.
    const { queryParams } = convertSearchUnits(search, params.uom || 'ft', length);
    dispatch(beginSearch(queryParams, { useCurrentLocation: false }));
  };

export const executeSavedSearch =
  (saved: SavedSearchContent) =>
  (dispatch: Dispatch, getState: GetUnits): void => {
    const { queryParams, ...others } = readSavedSearch(saved, getState().settings.settings.length);
    dispatch(beginSearch(queryParams, others));
  };

type SavedSearch = { id: string; name: string; search: SavedSearchContent };

/** Makes a saved search the one that My Boats shows and edits. */
export const showSavedSearch =
  ({ id, name, search }: SavedSearch) =>
  (dispatch: Dispatch, getState: GetUnits): void => {
    const { queryParams, bodyParams, useCurrentLocation } = readSavedSearch(
      search,
      getState().settings.settings.length,
    );
    dispatch(
      setSavedSearchesParams({ id, name, query: queryParams, bodyParams, useCurrentLocation }),
    );
  };
