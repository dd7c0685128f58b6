import type { SearchBodyParams } from '@/utils/search/bodyParams';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';
import type { BrowseTypeEntry } from '@/utils/search/typeClass';
import type { LengthUnit } from '@/utils/search/units';

import { SEARCH_ACTION_TYPES as TYPES } from './actionTypes';
import type { Search, ShownSavedSearch } from './state';

const action = <Type extends string, Data>(type: Type, data: Data) => ({ type, data });

/**
 * Replaces the whole search by the default one with these fields. Where nothing says otherwise the
 * new one is around the place that it names, or around the user.
 */
export const beginSearch = (
  queryParams: SearchQueryParams,
  others: Partial<Omit<Search, 'queryParams'>> = {},
) =>
  action(TYPES.BEGIN_SEARCH, {
    queryParams: { ...DEFAULT_SEARCH_PARAMS, ...queryParams },
    ...others,
  });

export const selectOption = (name: string, value: string | number | boolean) =>
  action(TYPES.SELECT_OPTION, { name, value });

export const resetFields = (fields: readonly string[]) => action(TYPES.RESET_FIELDS, { fields });

export const setBrowseByType = ({ name, query }: Pick<BrowseTypeEntry, 'name' | 'query'>) =>
  action(TYPES.SET_BROWSE_BY_TYPE, { query, name });

/** Refines the search. */
export const setQuery = (query: SearchQueryParams) => action(TYPES.SET_QUERY, { query });

/** Turns "around me" on or off for this search and, unless it names a place, for new ones too. */
export const setUseLocation = (useCurrentLocation: boolean) =>
  action(TYPES.SET_USE_LOCATION, { useCurrentLocation });

export const setBodyParams = (bodyParams: SearchBodyParams | null | undefined) =>
  action(TYPES.SET_BODY_PARAMS, { bodyParams });

export const removeBodyParam = (key: string) => action(TYPES.REMOVE_BODY_PARAM, { key });

export const setTypeClass = (data: string) => action(TYPES.SET_TYPE_CLASSES, data);

export const setSavedSearchesParams = (search: ShownSavedSearch) =>
  action(TYPES.SET_SAVED_SEARCHES_PARAMS, search);

/** The user's units changed: every search finds the same boats as before. */
export const convertSearches = (from: LengthUnit, to: LengthUnit) =>
  action(TYPES.CONVERT_SEARCH_UNITS, { from, to });

/** Keeps the search aside while the user is in My Boats. */
export const keepSearch = () => ({ type: TYPES.KEEP_SEARCH });

export const restoreSearch = () => ({ type: TYPES.RESTORE_SEARCH });

export const forgetKeptSearch = () => ({ type: TYPES.FORGET_KEPT_SEARCH });
