import {
  setBodyParams,
  setNlpAppliedFields,
  setQuery,
  setUseLocation,
} from '@/shared/slices/search';
import type { AppThunk } from '@/store/types';
import {
  BEAM_VALUE,
  isRecord,
  normalizeBodyParams,
  type SearchBodyParams,
} from '@/utils/search/bodyParams';
import { arrayToString, createSearchParamsMapper } from '@/utils/search/paramMappers';
import {
  DEFAULT_SEARCH_PARAMS,
  fieldsWith,
  type SearchQueryParams,
} from '@/utils/search/searchFields';

import type { NLPQueryParams, NLPSearchResponse } from './types';

const FIELDS = [...fieldsWith('prompt')];

/** The service's fields as the search state holds them; what it did not name is empty. */
export const mapNLPParamsToSearchParams = createSearchParamsMapper(
  (answer: NLPQueryParams): SearchQueryParams => {
    const values: Partial<Record<string, unknown>> = answer;
    return Object.fromEntries(
      FIELDS.map(([field, read]) => [
        field,
        read(String(arrayToString(values[field] || '')), values),
      ]),
    );
  },
);

/** A shorter name with a zip was typed; a longer one comes from a look-up of the zip. */
const LOOKED_UP_CITY_LENGTH = 6;

/** Keeps of the named places only what the search is to go by. */
export const sanitizeNlpLocation = (params: NLPQueryParams): NLPQueryParams => {
  const { city, state, subdivision, US_state, country, ...withoutCity } = params;
  const { zip, ...withoutPlace } = withoutCity;
  if (params.locationMode === true) return withoutPlace;
  return zip && (city?.length ?? 0) >= LOOKED_UP_CITY_LENGTH ? withoutCity : params;
};

export const resolveNlpLocationFlags = ({
  state,
  city,
  zip,
  country,
  locationMode,
}: NLPQueryParams): { hasExplicitLocation: boolean; wantsCurrentLocation: boolean } => {
  const hasExplicitLocation = Boolean(state || city?.length || zip || country?.trim());
  return {
    hasExplicitLocation,
    wantsCurrentLocation: locationMode === true && !hasExplicitLocation,
  };
};

type Answer = NLPSearchResponse & Required<Pick<NLPSearchResponse, 'queryParams'>>;
type AppliedSearch = { selectedOptions: SearchQueryParams; useCurrentLocation?: boolean };

const getAppliedFields = (fields: object, { specifications }: SearchBodyParams): string[] => [
  ...Object.entries(fields).flatMap(([name, value]) => (value ? [name] : [])),
  ...(isRecord(specifications) && isRecord(specifications[BEAM_VALUE]) ? ['beam'] : []),
];

/** Makes what a prompt means the current search. */
export const applyPromptAnswer =
  ({ queryParams, body }: Answer): AppThunk<AppliedSearch> =>
  (dispatch) => {
    const params = sanitizeNlpLocation(queryParams);
    const fields = mapNLPParamsToSearchParams(params);
    const bodyParams = normalizeBodyParams(body);
    const selectedOptions = { ...DEFAULT_SEARCH_PARAMS, ...fields, page: 1 };
    const { hasExplicitLocation, wantsCurrentLocation } = resolveNlpLocationFlags(params);

    dispatch(setQuery(selectedOptions));
    dispatch(setNlpAppliedFields(getAppliedFields(fields, bodyParams)));
    dispatch(setBodyParams(bodyParams));
    if (!hasExplicitLocation && !wantsCurrentLocation) return { selectedOptions };
    dispatch(setUseLocation(wantsCurrentLocation));
    return { selectedOptions, useCurrentLocation: wantsCurrentLocation };
  };
