import { isValidRangeValue } from '@/containers/Filters/state/resolveFilterState';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/shared/constants/searchParams';
import type { SearchSliceState } from '@/shared/slices/search';
import { BEAM_VALUE, isRecord } from '@/utils/search/bodyParams';
import { hasModelsInMultiFacetedMakeModel } from '@/utils/search/makeModel';
import { mapEngineHours } from '@/utils/search/searchRequest';

import { getPassengerBounds } from '.';

export type ChipSearch = Pick<
  SearchSliceState,
  'queryParams' | 'bodyParams' | 'useCurrentLocation' | 'nlpAppliedFields'
>;

type QueryField = keyof SearchQueryParams;

/** Filters that are on when one of their fields is set. */
const FIELDS = {
  isConditionActive: ['condition'],
  isLengthActive: ['lengthMin', 'lengthMax'],
  isYearActive: ['yearMin', 'yearMax'],
  isPriceActive: ['priceMin', 'priceMax', 'priceRevisedSince'],
  isTypeAndClassActive: ['multiFacetedBoatTypeClass'],
  isMakeActive: ['multiFacetedMakeModel'],
  isFuelActive: ['fuelType'],
  isEngineActive: ['engine'],
  isNumberOfEnginesActive: ['numberOfEngines'],
  isHullMaterialActive: ['hullMaterial'],
  isDraftActive: ['draft'],
  isCabinsActive: ['cabins'],
  isWarrantyActive: ['hullWarranty'],
  isSellerTypeActive: ['sellerType'],
  isCityActive: ['city', 'state'],
} as const satisfies Record<string, readonly QueryField[]>;

const RANGE_BOUNDS = new Set<QueryField>([
  'lengthMin',
  'lengthMax',
  'yearMin',
  'yearMax',
  'priceMin',
  'priceMax',
]);
const DEFAULTS: SearchQueryParams = DEFAULT_SEARCH_PARAMS;

const isSet = (queryParams: SearchQueryParams, field: QueryField): boolean => {
  const value = queryParams[field];
  if (!value || value === '-') return false;
  return RANGE_BOUNDS.has(field) ? isValidRangeValue(value) : value !== DEFAULTS[field];
};

const hasBeam = (specifications: unknown): boolean => {
  const range = isRecord(specifications) ? specifications[BEAM_VALUE] : undefined;
  return isRecord(range) && (typeof range.gt === 'number' || typeof range.lt === 'number');
};

/** Which filters a search has on. */
export const getActiveFilters = (
  { queryParams, bodyParams, useCurrentLocation }: ChipSearch,
  isNewSearchFiltersEnabled: boolean,
) => {
  const byFields = Object.fromEntries(
    Object.entries(FIELDS).map(([flag, fields]) => [
      flag,
      fields.some((field) => isSet(queryParams, field)),
    ]),
  ) as Record<keyof typeof FIELDS, boolean>;

  return {
    ...byFields,
    isLocationActive: useCurrentLocation === true || isSet(queryParams, 'zip'),
    isModelActive: hasModelsInMultiFacetedMakeModel(queryParams.multiFacetedMakeModel),
    // The slider's last position asks for nothing.
    isEngineHoursActive:
      isSet(queryParams, 'engineOneHours') && mapEngineHours(queryParams.engineOneHours) !== '',
    isHullShapeActive: isNewSearchFiltersEnabled && isSet(queryParams, 'hullShape'),
    isBeamActive: hasBeam(bodyParams.specifications),
    isPassengerCapacityActive: getPassengerBounds(bodyParams).some(Boolean),
  };
};

export type ActiveFilters = ReturnType<typeof getActiveFilters>;
