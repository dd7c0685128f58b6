import type { UnknownRecord } from '@/utils/search/bodyParams';
import { CHIP_TYPE, getChipFields } from '@/utils/search/chipIds';
import { priceDropDate } from '@/utils/search/priceDropDate';
import {
  mapSavedSearchPathToQuery,
  savedSearchBodyParams,
  usesCurrentLocation,
  withoutUnusedPosition,
  type SavedSearchContent,
} from '@/utils/search/savedSearchPath';
import { DEFAULT_SEARCH_PARAMS, fieldsWith } from '@/utils/search/searchFields';
import { convertSearchUnits, type LengthUnit } from '@/utils/search/units';

const CHIP_FIELDS = new Set(Object.values(CHIP_TYPE).flatMap((id) => getChipFields(id) ?? []));

/** Filters whose chips are marked as filled by a search in plain words; a zip code is the user's. */
const APPLIED_FIELDS = [...fieldsWith('prompt').keys()].filter(
  (field) => CHIP_FIELDS.has(field) && field !== 'zip',
);

/** A saved search as one that can be run, edited or shown, in the user's units. */
export const readSavedSearch = (saved: SavedSearchContent, lengthUnit: LengthUnit) => {
  const params = mapSavedSearchPathToQuery(saved.path);
  const queryParams: typeof DEFAULT_SEARCH_PARAMS & UnknownRecord = {
    ...DEFAULT_SEARCH_PARAMS,
    ...withoutUnusedPosition(params),
    // These two are internal parameters, not filters, so their saved values are ignored.
    page: DEFAULT_SEARCH_PARAMS.page,
    useMultiFacetedFacets: DEFAULT_SEARCH_PARAMS.useMultiFacetedFacets,
    priceRevisedSince: params.priceRevisedSince ? priceDropDate() : '',
  };
  const search = {
    queryParams,
    bodyParams: savedSearchBodyParams(saved),
    nlpAppliedFields: APPLIED_FIELDS.filter((key) => (queryParams[key] ?? '') !== ''),
    useCurrentLocation: usesCurrentLocation(params),
  };
  return convertSearchUnits(search, queryParams.uom || 'ft', lengthUnit);
};
