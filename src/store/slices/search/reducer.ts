import isEqual from 'fast-deep-equal';

import {
  BEAM_VALUE,
  isActiveBodyParamValue,
  isRecord,
  type SearchBodyParams,
  type UnknownRecord,
} from '@/utils/search/bodyParams';
import { normalizeHullSlugs } from '@/utils/search/hullOptions';
import { BEAM_MAX_VALUE } from '@/utils/search/ranges';
import {
  DEFAULT_SEARCH_PARAMS,
  namesPlace,
  type SearchQueryParams,
} from '@/utils/search/searchFields';
import { makeMultiFacetedTypeClassQuery } from '@/utils/search/typeClass';
import { convertSearchUnits } from '@/utils/search/units';

import { createReducer } from '../slice';
import type * as creators from './creators';
import { initialState, type Search, type SearchSliceState } from './state';

const without = <Entries extends object>(entries: Entries, key: string): Entries =>
  Object.fromEntries(Object.entries(entries).filter(([name]) => name !== key)) as Entries;

/** Takes one code out of its feature list; undefined when the key names no code that is there. */
const removeFeatureCode = (params: SearchBodyParams, key: string): SearchBodyParams | undefined => {
  const match = /^features\.(.+?)::(.+)$/s.exec(key);
  const [, feature = '', code] = match ?? [];
  const { features } = params;
  const codes = isRecord(features) ? features[feature] : undefined;
  if (!isRecord(features) || !Array.isArray(codes)) return undefined;

  const kept = codes.filter((entry) => entry !== code);
  if (kept.length === codes.length) return undefined;
  if (kept.length > 0) return { ...params, features: { ...features, [feature]: kept } };
  const others = without(features, feature);
  return Object.keys(others).length > 0
    ? { ...params, features: others }
    : without(params, 'features');
};

/** The key is a whole group, or "features.", a feature, "::" and one of its codes. */
const withoutBodyParam = (params: SearchBodyParams, key: string): SearchBodyParams =>
  removeFeatureCode(params, key) ?? (Object.hasOwn(params, key) ? without(params, key) : params);

/** A search that is shown again stays the same object, and its list where it was. */
const keepEqual = <Value>(former: Value, value: Value): Value =>
  isEqual(former, value) ? former : value;

type SearchAction =
  | ReturnType<(typeof creators)[keyof typeof creators]>
  | { type: 'LOGOUT_USER_SUCCESS' }
  | { type: 'GET_LOCATION_PERMISSION_SUCCESS' }
  | { type: 'GET_LOCATION_PERMISSION_FAILURE' };

type FromWords = Pick<Search, 'nlpAppliedFields' | 'bodyParams'>;

const hasFiltersFromWords = ({ nlpAppliedFields, bodyParams }: FromWords): boolean =>
  nlpAppliedFields.length > 0 || Object.values(bodyParams).some(isActiveBodyParamValue);

type Filters = Pick<Search, 'queryParams' | 'bodyParams'>;

/** The two bounds as the filters keep them: neither 0 nor the slider's end is one. */
const beamOf = ({ specifications }: SearchBodyParams): number[] | undefined => {
  const range = isRecord(specifications) ? specifications[BEAM_VALUE] : undefined;
  const { gt, lt } = isRecord(range) ? range : {};
  const bounds = [Number(gt) || 0, Number(lt) < BEAM_MAX_VALUE ? Number(lt) : 0];
  return bounds.some(Boolean) ? bounds : undefined;
};

/** What the fields of `nlpAppliedFields` hold; hull values as slugs, however they are written. */
const valuesOf = ({ queryParams, bodyParams }: Filters): UnknownRecord => ({
  ...normalizeHullSlugs(queryParams),
  beam: beamOf(bodyParams),
});

/**
 * Applies changes, and clears the search text once a filter derived from it has another value, or
 * the last one is removed.
 */
const refined = (state: SearchSliceState, changes: Partial<Filters>): SearchSliceState => {
  const next = { ...state, ...changes };
  const before = valuesOf(state);
  const values = valuesOf(next);
  const isChanged = (field: string) => !isEqual(values[field], before[field]);
  const nlpAppliedFields = state.nlpAppliedFields.filter((field) => values[field]);
  const isOver =
    nlpAppliedFields.some(isChanged) ||
    (hasFiltersFromWords(state) && !hasFiltersFromWords({ ...next, nlpAppliedFields }));
  return {
    ...next,
    // A zip code that the user entered is no longer that of the words.
    nlpAppliedFields: nlpAppliedFields.filter((field) => field !== 'zip' || !isChanged(field)),
    searchTerm: isOver ? '' : state.searchTerm,
  };
};

/** A new search also ends the one kept for the return from My Boats, which would overwrite it. */
const begun = (
  state: SearchSliceState,
  search: Partial<Search> & Pick<Search, 'queryParams'>,
): SearchSliceState => ({
  ...state,
  bodyParams: {},
  searchTerm: '',
  nlpAppliedFields: [],
  keptSearch: null,
  ...search,
  useCurrentLocation:
    search.useCurrentLocation ?? (namesPlace(search.queryParams) ? false : state.startsNearUser),
});

const kept = ({
  queryParams,
  bodyParams,
  useCurrentLocation,
  searchTerm,
  nlpAppliedFields,
}: SearchSliceState): Search => ({
  queryParams,
  bodyParams,
  useCurrentLocation,
  searchTerm,
  nlpAppliedFields,
});

/** The distance and the zip code, unless a search in plain words named it. */
const pickPlace = ({ queryParams, nlpAppliedFields }: Search): SearchQueryParams =>
  Object.fromEntries(
    (['distance', 'zip'] as const).flatMap((field) =>
      queryParams[field] && !nlpAppliedFields.includes(field) ? [[field, queryParams[field]]] : [],
    ),
  );

export const searchReducer = createReducer<SearchSliceState, SearchAction>(initialState, {
  BEGIN_SEARCH: (state, { data }) => begun(state, data),
  // Sorts, or takes the models off a make: the search text stays.
  SELECT_OPTION: (state, { data: { name, value } }) => ({
    ...state,
    queryParams: { ...state.queryParams, [name]: value, page: 1 },
  }),
  RESET_FIELDS: (state, { data: { fields } }) =>
    refined(state, {
      queryParams: {
        ...state.queryParams,
        page: 1,
        ...Object.fromEntries(fields.map((field) => [field, ''])),
      },
    }),
  SET_BROWSE_BY_TYPE: (state, { data }) =>
    begun(state, {
      queryParams: {
        ...DEFAULT_SEARCH_PARAMS,
        ...pickPlace(state),
        multiFacetedBoatTypeClass: makeMultiFacetedTypeClassQuery(data),
      },
    }),
  SET_QUERY: (state, { data: { query } }) => refined(state, { queryParams: query }),
  SET_USE_LOCATION: (state, { data: { useCurrentLocation } }) => {
    // Applying the filters with the location switch untouched must leave null (undecided) as it is.
    if (useCurrentLocation === Boolean(state.useCurrentLocation)) return state;
    const startsNearUser = namesPlace(state.queryParams)
      ? state.startsNearUser
      : useCurrentLocation;
    return { ...state, useCurrentLocation, startsNearUser };
  },
  KEEP_SEARCH: (state) => ({ ...state, keptSearch: kept(state) }),
  RESTORE_SEARCH: (state) =>
    begun(state, state.keptSearch ?? { queryParams: { ...DEFAULT_SEARCH_PARAMS } }),
  FORGET_KEPT_SEARCH: (state) => ({ ...state, keptSearch: null }),
  SET_BODY_PARAMS: (state, { data: { bodyParams } }) =>
    refined(state, { bodyParams: bodyParams ?? {} }),
  REMOVE_BODY_PARAM: (state, { data: { key } }) =>
    refined(state, { bodyParams: withoutBodyParam(state.bodyParams, key) }),
  CONVERT_SEARCH_UNITS: (state, { data: { from, to } }) => {
    const { keptSearch } = state;
    const shown = convertSearchUnits(
      { queryParams: state.savedSearchesQueryParams, bodyParams: state.savedSearchesBodyParams },
      from,
      to,
    );
    return {
      ...convertSearchUnits(state, from, to),
      keptSearch: keptSearch && convertSearchUnits(keptSearch, from, to),
      savedSearchesQueryParams: shown.queryParams,
      savedSearchesBodyParams: shown.bodyParams,
    };
  },
  SET_TYPE_CLASSES: (state, { data }) => ({ ...state, typeClasses: data }),
  SET_SAVED_SEARCHES_PARAMS: (state, { data }) => ({
    ...state,
    savedSearchesQueryParams: keepEqual(state.savedSearchesQueryParams, data.query),
    savedSearchesBodyParams: keepEqual(state.savedSearchesBodyParams, data.bodyParams),
    savedSearchesUseCurrentLocation: data.useCurrentLocation,
    savedSearchName: data.name,
    savedSearchId: data.id,
  }),
  LOGOUT_USER_SUCCESS: () => initialState,
  GET_LOCATION_PERMISSION_SUCCESS: (state) => ({
    ...state,
    startsNearUser: state.startsNearUser ?? true,
    useCurrentLocation: state.useCurrentLocation ?? !namesPlace(state.queryParams),
  }),
  // Resets true to null (undecided), so that a permission granted later turns it on again.
  GET_LOCATION_PERMISSION_FAILURE: (state) => ({
    ...state,
    startsNearUser: state.startsNearUser && null,
    useCurrentLocation: state.useCurrentLocation && null,
  }),
});
