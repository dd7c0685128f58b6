/*
 * Turns search actions into the next state, in which the flat query, the grouped body parameters,
 * the typed words and the marks on filters filled from words have to agree. Filter changes pass
 * through `refined`, which drops stale marks and, with the last filter from words, the words
 * themselves. New searches and those from outside spread `NO_REFINEMENTS` instead. The state also
 * holds a search kept aside and one on show in My Boats, each in fields of its own, so they can
 * change without disturbing the current one.
 */
import { isActiveBodyParamValue, isRecord, type SearchBodyParams } from '@/utils/search/bodyParams';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';
import { makeMultiFacetedTypeClassQuery } from '@/utils/search/typeClass';
import { convertSearchUnits } from '@/utils/search/units';

import { createReducer } from '../slice';
import type * as creators from './creators';
import { initialState, NOTHING_KEPT, type SearchSliceState } from './state';

const without = <Entries extends object>(entries: Entries, key: string): Entries =>
  Object.fromEntries(Object.entries(entries).filter(([name]) => name !== key)) as Entries;

/** Takes one code out of its feature list; undefined when the key names no code that is there. */
const removeFeatureCode = (params: SearchBodyParams, key: string): SearchBodyParams | undefined => {
  // The first group is lazy, so the feature ends at the first "::": `features.a.b::gps` gives the
  // feature `a.b` and the code `gps`. The `s` flag lets both parts contain line breaks.
  const match = /^features\.(.+?)::(.+)$/s.exec(key);
  const [, feature = '', code] = match ?? [];
  const { features } = params;
  const codes = isRecord(features) ? features[feature] : undefined;
  if (!isRecord(features) || !Array.isArray(codes)) return undefined;

  const kept = codes.filter((entry) => entry !== code);
  // An equal length means that the code was not in the list; undefined then lets
  // `withoutBodyParam` try the key as a whole group.
  if (kept.length === codes.length) return undefined;
  if (kept.length > 0) return { ...params, features: { ...features, [feature]: kept } };
  // The last code takes its feature along, and the last feature takes `features` along:
  // `features.a::b` turns `{ features: { a: ['b'] } }` into `{}`.
  const others = without(features, feature);
  return Object.keys(others).length > 0
    ? { ...params, features: others }
    : without(params, 'features');
};

/** The key is a whole group, or "features.", a feature, "::" and one of its codes. */
const withoutBodyParam = (params: SearchBodyParams, key: string): SearchBodyParams =>
  removeFeatureCode(params, key) ?? (Object.hasOwn(params, key) ? without(params, key) : params);

type SearchAction =
  | ReturnType<(typeof creators)[keyof typeof creators]>
  | { type: 'LOGOUT_USER_SUCCESS' }
  | { type: 'GET_LOCATION_PERMISSION_SUCCESS' }
  | { type: 'GET_LOCATION_PERMISSION_FAILURE' };

const namesPlace = ({ zip, city, state }: SearchQueryParams): boolean =>
  Boolean(zip || city || state);

/** What a search has beside its query; a new search starts without. */
const NO_REFINEMENTS = { nlpAppliedFields: [], bodyParams: {}, searchTerm: '' };

type FromWords = Pick<SearchSliceState, 'nlpAppliedFields' | 'bodyParams'>;

const hasFiltersFromWords = ({ nlpAppliedFields, bodyParams }: FromWords): boolean =>
  nlpAppliedFields.length > 0 || Object.values(bodyParams).some(isActiveBodyParamValue);

/** The words in the search field go with the last filter that came from them. */
const refined = (
  state: SearchSliceState,
  changes: Partial<Pick<SearchSliceState, 'queryParams' | 'bodyParams'>>,
): SearchSliceState => {
  const next = { ...state, ...changes };
  // Marks use flat names, but the value of `beam` sits in the `specifications` group, so the whole
  // group stands in for it here.
  const values: Partial<Record<string, unknown>> = {
    ...next.queryParams,
    beam: next.bodyParams.specifications,
  };
  // A mark lasts only while its field has a truthy value; a reset to an empty text ends it.
  const nlpAppliedFields = state.nlpAppliedFields.filter((field) => values[field]);
  // Compares before and after, so words that had produced no filter are kept. With the single mark
  // `make` and no body parameters, resetting `make` goes from one filter to none and clears the
  // words.
  const isOver = hasFiltersFromWords(state) && !hasFiltersFromWords({ ...next, nlpAppliedFields });
  return { ...next, nlpAppliedFields, searchTerm: isOver ? '' : state.searchTerm };
};

/** A search from outside replaces every filter and leaves the device's position. */
const searchFromOutside = (
  state: SearchSliceState,
  params: SearchQueryParams,
  universalLinkSearch: boolean,
): SearchSliceState => ({
  ...state,
  ...NO_REFINEMENTS,
  queryParams: { ...DEFAULT_SEARCH_PARAMS, ...params },
  universalLinkSearch,
  useCurrentLocation: false,
});

export const searchReducer = createReducer<SearchSliceState, SearchAction>(initialState, {
  // Another filter means another result list, so paging starts again at 1.
  SELECT_OPTION: (state, { data: { name, value } }) =>
    refined(state, { queryParams: { ...state.queryParams, [name]: value, page: 1 } }),
  RESET_FIELDS: (state, { data: { fields } }) =>
    refined(state, {
      queryParams: {
        ...state.queryParams,
        page: 1,
        ...Object.fromEntries(fields.map((field) => [field, ''])),
      },
    }),
  RESET_ALL: (state, { data: { zip } }) => ({
    ...state,
    ...NO_REFINEMENTS,
    queryParams: { ...DEFAULT_SEARCH_PARAMS, zip },
  }),
  // The place and the distance survive; a query that lacks one of these four gets undefined for
  // it, which overrides the default.
  SET_BROWSE_BY_TYPE: (state, { data }) => ({
    ...state,
    ...NO_REFINEMENTS,
    queryParams: {
      ...DEFAULT_SEARCH_PARAMS,
      multiFacetedBoatTypeClass: makeMultiFacetedTypeClassQuery(data),
      distance: state.queryParams.distance,
      zip: state.queryParams.zip,
      city: state.queryParams.city,
      state: state.queryParams.state,
    },
    universalLinkSearch: false,
  }),
  // Neither branch touches `page`: the query is taken whole, with the page it brings or none.
  SET_QUERY: (state, { data: { query, isNewSearch } }) =>
    isNewSearch
      ? { ...state, ...NO_REFINEMENTS, queryParams: query, universalLinkSearch: false }
      : refined(state, { queryParams: query }),
  SET_USE_LOCATION: (state, { data: { useCurrentLocation } }) => ({ ...state, useCurrentLocation }),
  // Keeping references is enough, because the rows replace these values and never mutate them.
  SAVE_QUERY_PARAMS: (state) => ({
    ...state,
    savedQueryParams: state.queryParams,
    savedSearchTerm: state.searchTerm,
    savedNlpAppliedFields: state.nlpAppliedFields,
    savedUseCurrentLocation: state.useCurrentLocation,
    savedBodyParams: state.bodyParams,
  }),
  FORGET_QUERY_PARAMS: (state) => ({ ...state, ...NOTHING_KEPT }),
  SET_SEARCH_TERM: (state, { data: { searchTerm } }) => ({ ...state, searchTerm }),
  SET_NLP_APPLIED_FIELDS: (state, { data: { fields } }) => ({ ...state, nlpAppliedFields: fields }),
  SET_BODY_PARAMS: (state, { data: { bodyParams } }) =>
    refined(state, { bodyParams: bodyParams ?? {} }),
  REMOVE_BODY_PARAM: (state, { data: { key } }) =>
    refined(state, { bodyParams: withoutBodyParam(state.bodyParams, key) }),
  CONVERT_SEARCH_UNITS: (state, { data: { from, to } }) => {
    const convert = (queryParams: SearchQueryParams, bodyParams: SearchBodyParams | null) =>
      convertSearchUnits({ queryParams, bodyParams: bodyParams ?? {} }, from, to);
    const kept = state.savedQueryParams && convert(state.savedQueryParams, state.savedBodyParams);
    const shown = convert(state.savedSearchesQueryParams, state.savedSearchesBodyParams);
    return {
      ...state,
      ...convert(state.queryParams, state.bodyParams),
      ...(kept && { savedQueryParams: kept.queryParams, savedBodyParams: kept.bodyParams }),
      savedSearchesQueryParams: shown.queryParams,
      savedSearchesBodyParams: shown.bodyParams,
    };
  },
  SET_TYPE_CLASSES: (state, { data }) => ({ ...state, typeClasses: data }),
  HANDLE_UNIVERSAL_LINK_SEARCH: (state, { data }) => searchFromOutside(state, data, true),
  HANDLE_IMAGE_SEARCH: (state, { data }) => searchFromOutside(state, data, false),
  SET_SAVED_SEARCHES_PARAMS: (state, { data }) => ({
    ...state,
    savedSearchesQueryParams: data.query,
    savedSearchesBodyParams: data.bodyParams,
    savedSearchesUseCurrentLocation: data.useCurrentLocation,
    savedSearchName: data.name,
    savedSearchId: data.id,
  }),
  // Clears the kept and the shown search along with the current one.
  LOGOUT_USER_SUCCESS: () => initialState,
  // `??` leaves an earlier true or false alone. While undecided, a query with zip 33101 gives
  // false, and one without zip, city and state gives true.
  GET_LOCATION_PERMISSION_SUCCESS: (state) => ({
    ...state,
    useCurrentLocation: state.useCurrentLocation ?? !namesPlace(state.queryParams),
  }),
  // Undecided, so that a permission given later counts.
  GET_LOCATION_PERMISSION_FAILURE: (state) => ({
    ...state,
    useCurrentLocation: state.useCurrentLocation && null,
  }),
  // The incoming state replaces the current one, but the four fields at the end come from the old
  // state, so that the search kept aside can still be restored after a saved one ran.
  EXECUTE_SAVED_SEARCH: (state, { data: { search } }) => ({
    ...search,
    nlpAppliedFields: search.nlpAppliedFields ?? [],
    bodyParams: search.bodyParams ?? {},
    savedQueryParams: state.savedQueryParams,
    savedNlpAppliedFields: state.savedNlpAppliedFields,
    savedUseCurrentLocation: state.savedUseCurrentLocation,
    savedBodyParams: state.savedBodyParams,
  }),
});
