import { beginSearch } from '@/store/slices/search';
import type { AppThunk } from '@/store/types';
import {
  BEAM_VALUE,
  isRecord,
  normalizeBodyParams,
  type SearchBodyParams,
  type UnknownRecord,
} from '@/utils/search/bodyParams';
import { arrayToString, createSearchParamsMapper } from '@/utils/search/paramMappers';
import { fieldsWith, type SearchQueryParams } from '@/utils/search/searchFields';
import { convertSearchUnits } from '@/utils/search/units';

import type { NLPQueryParams, NLPSearchResponse } from './types';

const FIELDS = [...fieldsWith('prompt')];

/** The service's fields as the search state holds them; what it did not name is empty. */
export const mapNLPParamsToSearchParams = createSearchParamsMapper(
  (answer: NLPQueryParams & UnknownRecord): SearchQueryParams =>
    Object.fromEntries(
      FIELDS.map(([field, read]) => [
        field,
        read(String(arrayToString(answer[field] || '')), answer),
      ]),
    ),
);

type Answer = NLPSearchResponse &
  Required<Pick<NLPSearchResponse, 'queryParams'>> & {
    /** What was asked. */
    prompt: string;
  };

const getAppliedFields = (
  fields: SearchQueryParams,
  { specifications }: SearchBodyParams,
): string[] => [
  // A city counts as an applied filter only together with a zip code.
  ...Object.entries(fields).flatMap(([name, value]) =>
    value && (name !== 'city' || fields.zip) ? [name] : [],
  ),
  ...(isRecord(specifications) && isRecord(specifications[BEAM_VALUE]) ? ['beam'] : []),
];

/** Makes what a prompt means the current search. One for boats near the user names no place. */
export const applyPromptAnswer =
  ({ queryParams, body, prompt }: Answer): AppThunk =>
  (dispatch, getState) => {
    const { city, state, subdivision, US_state, country, zip, ...withoutPlace } = queryParams;
    const isNearUser = Boolean(queryParams.locationMode);
    const answer = {
      queryParams: mapNLPParamsToSearchParams(isNearUser ? withoutPlace : queryParams),
      bodyParams: normalizeBodyParams(body),
    };
    // The service answers in feet.
    const found = convertSearchUnits(answer, 'ft', getState().settings.settings.length);
    dispatch(
      beginSearch(found.queryParams, {
        bodyParams: found.bodyParams,
        searchTerm: prompt,
        nlpAppliedFields: getAppliedFields(found.queryParams, found.bodyParams),
        useCurrentLocation: isNearUser || null,
      }),
    );
  };
