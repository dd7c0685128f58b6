/*
 * Builds the actions of the search slice, those with data through one generic helper. The reducer
 * derives its action union from the return types, so a changed payload shows up as a type error in
 * the row that reads it. The plain query, the grouped body parameters and the typed words have
 * creators of their own because the state keeps them in separate fields.
 */
import type { SearchBodyParams } from '@/utils/search/bodyParams';
import type { SearchQueryParams } from '@/utils/search/searchFields';
import type { BrowseTypeEntry } from '@/utils/search/typeClass';
import type { LengthUnit } from '@/utils/search/units';

import { SEARCH_ACTION_TYPES as TYPES } from './actionTypes';
import type { SavedSearchQueryParams, SearchSliceState } from './state';

/**
 * `Type extends string` keeps a literal type instead of widening it to string; without it the
 * reducer could not match an action to its row.
 */
const action = <Type extends string, Data>(type: Type, data: Data) => ({ type, data });

export const selectOption = (name: string, value: string | number | boolean) =>
  action(TYPES.SELECT_OPTION, { name, value });

/**
 * The reducer sets each named field to an empty text, not to its default value.
 */
export const resetFields = (fields: readonly string[]) => action(TYPES.RESET_FIELDS, { fields });

/**
 * The given zip is the one value laid over the default query.
 */
export const resetAll = (zip: string) => action(TYPES.RESET_ALL, { zip });

export const setBrowseByType = ({ name, query }: Pick<BrowseTypeEntry, 'name' | 'query'>) =>
  action(TYPES.SET_BROWSE_BY_TYPE, { query, name });

/** A new search, unlike a refined one, is no longer the web link's. */
export const setQuery = (query: SearchQueryParams, isNewSearch = false) =>
  action(TYPES.SET_QUERY, { query, isNewSearch });

export const setUseLocation = (useCurrentLocation: boolean) =>
  action(TYPES.SET_USE_LOCATION, { useCurrentLocation });

export const setSearchTerm = (searchTerm: string) => action(TYPES.SET_SEARCH_TERM, { searchTerm });

export const setNlpAppliedFields = (fields: string[]) =>
  action(TYPES.SET_NLP_APPLIED_FIELDS, { fields });

/**
 * Null and undefined both clear the grouped filters, as the reducer reads them as an empty object.
 */
export const setBodyParams = (bodyParams: SearchBodyParams | null | undefined) =>
  action(TYPES.SET_BODY_PARAMS, { bodyParams });

/**
 * The key is a whole group, such as `safety`, or a single code, such as
 * `features.electronics::gps`.
 */
export const removeBodyParam = (key: string) => action(TYPES.REMOVE_BODY_PARAM, { key });

export const setTypeClass = (data: string) => action(TYPES.SET_TYPE_CLASSES, data);

export const handleUniversalLinkSearch = (params: SearchQueryParams) =>
  action(TYPES.HANDLE_UNIVERSAL_LINK_SEARCH, params);

export const handleImageSearch = (params: SearchQueryParams) =>
  action(TYPES.HANDLE_IMAGE_SEARCH, params);

/** A saved search as My Boats shows and edits it. */
export type ShownSavedSearch = {
  id: string | number;
  name: string;
  query: SavedSearchQueryParams;
  bodyParams: SearchBodyParams;
  useCurrentLocation: boolean;
};

/**
 * Fills the fields for the search on show and leaves the current search alone.
 */
export const setSavedSearchesParams = (search: ShownSavedSearch) =>
  action(TYPES.SET_SAVED_SEARCHES_PARAMS, search);

/** A search state takes the place of the current one. */
export const takeSavedSearch = (search: SearchSliceState) =>
  action(TYPES.EXECUTE_SAVED_SEARCH, { search });

/** The user's units changed: every search finds the same boats as before. */
export const convertSearches = (from: LengthUnit, to: LengthUnit) =>
  action(TYPES.CONVERT_SEARCH_UNITS, { from, to });

/**
 * There is one place for a kept search, so a second call overwrites the first.
 */
export const keepQueryParams = () => ({ type: TYPES.SAVE_QUERY_PARAMS });

export const forgetQueryParams = () => ({ type: TYPES.FORGET_QUERY_PARAMS });
