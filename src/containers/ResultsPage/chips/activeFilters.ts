/*
 * Works out which filters a search has on, as a set of filter names. getActiveFilters walks
 * FILTER_ROWS and asks the rule of that name, or isSet on the query field when there is no rule.
 * The rules also split fields that could count twice, such as zip and city or price and price
 * drop, so that one choice is counted under one name.
 */
import type { SearchSliceState } from '@/store/slices/search';
import { BEAM_VALUE, isRecord } from '@/utils/search/bodyParams';
import { getPassengerBounds } from '@/utils/search/chipTitles';
import { hasModelsInMultiFacetedMakeModel } from '@/utils/search/makeModel';
import { isValidRangeValue, mapEngineHours } from '@/utils/search/ranges';
import {
  boundsOf,
  DEFAULT_SEARCH_PARAMS,
  FILTER_ROWS,
  RANGE_FIELDS_CONFIG,
  type BodyFilter,
  type FilterName,
  type SearchQueryParams,
} from '@/utils/search/searchFields';

export type ChipSearch = Pick<
  SearchSliceState,
  'queryParams' | 'bodyParams' | 'useCurrentLocation' | 'nlpAppliedFields'
>;
export type ActiveFilters = ReadonlySet<string>;

const DEFAULTS: SearchQueryParams = DEFAULT_SEARCH_PARAMS;

/**
 * Looks at own keys alone, so an inherited name such as "toString" is not taken for a range.
 */
const isRange = (field: string): field is keyof typeof RANGE_FIELDS_CONFIG =>
  Object.hasOwn(RANGE_FIELDS_CONFIG, field);

/**
 * A range is on when at least one bound is set and valid. Its bounds go through the same function
 * as plain fields, where an empty value, "-" and the default all count as not set.
 */
const isSet = (search: ChipSearch, field: keyof SearchQueryParams): boolean => {
  if (isRange(field)) {
    return boundsOf(field).some(
      (bound) => isSet(search, bound) && isValidRangeValue(search.queryParams[bound]),
    );
  }
  const value = search.queryParams[field];
  return Boolean(value) && value !== '-' && value !== DEFAULTS[field];
};

/**
 * One numeric bound is enough, and 0 counts; a number held as a string does not.
 */
const hasBeam = (specifications: unknown): boolean => {
  const range = isRecord(specifications) ? specifications[BEAM_VALUE] : undefined;
  return isRecord(range) && (typeof range.gt === 'number' || typeof range.lt === 'number');
};

const isDropFromPrompt = ({ nlpAppliedFields }: ChipSearch): boolean =>
  nlpAppliedFields.includes('priceRevisedSince');

type Rule = (search: ChipSearch) => boolean;

/** Rules for filters whose active state is not simply whether their query field is set. */
const RULES: Partial<Record<FilterName, Rule>> & Record<BodyFilter, Rule> = {
  // zip and city are never on together. Current location turns zip on and city off; zip "33101"
  // with city "Miami" gives city, and the same zip with just a state gives zip.
  zip: (search) =>
    search.useCurrentLocation === true || (isSet(search, 'zip') && !isSet(search, 'city')),
  price: (search) =>
    isSet(search, 'price') || (isSet(search, 'priceRevisedSince') && !isDropFromPrompt(search)),
  priceRevisedSince: (search) => isSet(search, 'priceRevisedSince') && isDropFromPrompt(search),
  // Models share a query field with the make but count as a filter of their own.
  model: ({ queryParams }) => hasModelsInMultiFacetedMakeModel(queryParams.multiFacetedMakeModel),
  // The slider's last position means "no limit".
  engineOneHours: (search) =>
    isSet(search, 'engineOneHours') && mapEngineHours(search.queryParams.engineOneHours) !== '',
  beam: ({ bodyParams }) => hasBeam(bodyParams.specifications),
  passengerCapacity: ({ bodyParams }) => getPassengerBounds(bodyParams).some(Boolean),
  // Without a zip, a city name alone does not count; a state or a country is needed.
  city: (search) =>
    !search.useCurrentLocation &&
    (isSet(search, 'zip')
      ? isSet(search, 'city')
      : isSet(search, 'state') || isSet(search, 'country')),
};

/** The names of the filters that a search has on. */
export const getActiveFilters = (search: ChipSearch): ActiveFilters =>
  new Set(
    FILTER_ROWS.flatMap(([name]) => {
      // ?? falls through on undefined only, so a rule that answers false is final. BodyFilter
      // names must have a rule, which keeps them from being looked up as query fields.
      const isOn = RULES[name]?.(search) ?? isSet(search, name as keyof SearchQueryParams);
      return isOn ? [name] : [];
    }),
  );
