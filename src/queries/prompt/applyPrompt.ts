import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';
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

import { mapNLPParamsToSearchParams } from './mapPromptParams';
import { resolveNlpLocationFlags, sanitizeNlpLocation } from './promptLocation';
import type { NLPSearchResponse } from './types';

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
