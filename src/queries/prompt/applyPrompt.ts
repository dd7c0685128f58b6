import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/shared/constants/searchParams';
import {
  setBodyParams,
  setNlpAppliedFields,
  setQuery,
  setUseLocation,
} from '@/shared/slices/search';
import { useAppDispatch } from '@/store/hooks';
import type { AppThunk } from '@/store/types';
import {
  BEAM_VALUE,
  isRecord,
  normalizeBodyParams,
  type SearchBodyParams,
} from '@/utils/search/bodyParams';

import { mapNLPParamsToSearchParams } from './mapPromptParams';
import { resolveNlpLocationFlags, sanitizeNlpLocation } from './promptLocation';
import type { NLPQueryParams, NLPSearchResponse } from './types';

type AppliedSearch = { selectedOptions: SearchQueryParams; useCurrentLocation?: boolean };

/** Takes bare query parameters as an answer without a body. */
export const resolveApplyNLPInput = (
  input: NLPSearchResponse | NLPQueryParams,
): { queryParams: NLPQueryParams; body?: NLPSearchResponse['body'] } =>
  isRecord(input) && 'queryParams' in input && input.queryParams !== undefined
    ? { queryParams: input.queryParams, body: input.body }
    : { queryParams: input as NLPQueryParams };

const getAppliedFields = (fields: object, { specifications }: SearchBodyParams): string[] => [
  ...Object.entries(fields).flatMap(([name, value]) => (value ? [name] : [])),
  ...(isRecord(specifications) && isRecord(specifications[BEAM_VALUE]) ? ['beam'] : []),
];

/** Makes what a prompt means the current search. */
export const applyPromptAnswer =
  ({ queryParams, body }: ReturnType<typeof resolveApplyNLPInput>): AppThunk<AppliedSearch> =>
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

/** Applies an answer and shows its results. */
export const useApplyNLPFilters = () => {
  const dispatch = useAppDispatch();
  const applyNLPFilters = (answer: NLPSearchResponse | NLPQueryParams, searchTerm: string) => {
    const query = dispatch(applyPromptAnswer(resolveApplyNLPInput(answer)));
    navigate(SCREENS.MAIN_TABS, { screen: TAB_NAMES.RESULTS, params: { query, searchTerm } });
  };
  return { applyNLPFilters };
};
