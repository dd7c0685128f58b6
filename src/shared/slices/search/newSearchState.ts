import { DEFAULT_SEARCH_PARAMS } from '@/shared/constants/searchParams';
import type { UnknownRecord } from '@/utils/search/bodyParams';
import { priceDropDate } from '@/utils/search/priceDropDate';
import type { BrowseTypeEntry } from '@/utils/search/typeClass';

import { initialState, type SearchSliceState } from './state';

/** Filters whose chips are marked as filled by a search in plain words, in the chips' order. */
const APPLIED_FIELDS = [
  'hullMaterial',
  'hullShape',
  'fuelType',
  'engine',
  'numberOfEngines',
  'multiFacetedBoatTypeClass',
  'multiFacetedMakeModel',
  'cabins',
  'engineOneHours',
  'draft',
] as const;

const POSITION_KEYS = ['LOCATION', 'lat', 'lon'];

/** The whole search state that runs, edits or shows a saved search. */
export const newSearchState = (
  params: UnknownRecord,
  browseType?: BrowseTypeEntry | false,
): SearchSliceState => {
  const queryParams: typeof DEFAULT_SEARCH_PARAMS = {
    ...DEFAULT_SEARCH_PARAMS,
    ...Object.fromEntries(
      Object.entries(params).filter(
        ([key]) => key !== 'page' && Object.hasOwn(DEFAULT_SEARCH_PARAMS, key),
      ),
    ),
    priceRevisedSince: params.priceRevisedSince ? priceDropDate() : '',
  };
  if (browseType) {
    queryParams.type = browseType.query.type ?? '';
    queryParams.class = (browseType.query.classes ?? []).join();
  }
  return {
    ...initialState,
    queryParams,
    nlpAppliedFields: APPLIED_FIELDS.filter((key) => (queryParams[key] ?? '') !== ''),
    useCurrentLocation: POSITION_KEYS.some((key) => Object.hasOwn(params, key)),
    ...(browseType ? { browseType: browseType.name } : {}),
  };
};
