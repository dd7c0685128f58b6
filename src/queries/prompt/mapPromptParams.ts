import { arrayToString, createSearchParamsMapper } from '@/utils/search/paramMappers';
import { fieldsWith, type SearchQueryParams } from '@/utils/search/searchFields';

import type { NLPQueryParams } from './types';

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
