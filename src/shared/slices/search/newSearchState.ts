import type { UnknownRecord } from '@/utils/search/bodyParams';
import { CHIP_TYPE, getChipFields } from '@/utils/search/chipIds';
import { priceDropDate } from '@/utils/search/priceDropDate';
import { DEFAULT_SEARCH_PARAMS, fieldsWith, isSearchField } from '@/utils/search/searchFields';

import { initialState, type SearchSliceState } from './state';

const CHIP_FIELDS = new Set(Object.values(CHIP_TYPE).flatMap((id) => getChipFields(id) ?? []));

/** Filters whose chips are marked as filled by a search in plain words. */
const APPLIED_FIELDS = [...fieldsWith('prompt').keys()].filter((field) => CHIP_FIELDS.has(field));

/** They are the app's own, never the user's choice. */
const OWN_KEYS = new Set(['page', 'useMultiFacetedFacets']);
const POSITION_KEYS = ['LOCATION', 'lat', 'lon'];

/** The whole search state that runs, edits or shows a saved search. */
export const newSearchState = (params: UnknownRecord): SearchSliceState => {
  const queryParams: typeof DEFAULT_SEARCH_PARAMS & UnknownRecord = {
    ...DEFAULT_SEARCH_PARAMS,
    ...Object.fromEntries(
      Object.entries(params).filter(([key]) => !OWN_KEYS.has(key) && isSearchField(key)),
    ),
    priceRevisedSince: params.priceRevisedSince ? priceDropDate() : '',
  };
  return {
    ...initialState,
    queryParams,
    nlpAppliedFields: APPLIED_FIELDS.filter((key) => (queryParams[key] ?? '') !== ''),
    useCurrentLocation: POSITION_KEYS.some((key) => Object.hasOwn(params, key)),
  };
};
