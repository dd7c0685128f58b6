import type { UnknownRecord } from '@/utils/search/bodyParams';
import { normalizeHullSlugs } from '@/utils/search/hullOptions';
import { isSearchField, RANGE_FIELDS_CONFIG } from '@/utils/search/searchFields';
import type { SearchApiQuery } from '@/utils/search/searchRequest';

import type { FilterQueryParams } from '../state/types';

/** A search to be saved, flat: ranges as one text, nothing that is empty. */
export type SavedSearchOptions = Record<string, string | number | boolean>;

const isSaved = (key: string): boolean =>
  isSearchField(key) || Object.hasOwn(RANGE_FIELDS_CONFIG, key) || key === 'lat' || key === 'lon';

const isFilled = (value: unknown): value is string | number | boolean =>
  value !== '' && ['string', 'number', 'boolean'].includes(typeof value);

const withoutEmpty = (search: UnknownRecord): SavedSearchOptions =>
  Object.fromEntries(
    Object.entries(search).flatMap(([key, value]) => (isFilled(value) ? [[key, value]] : [])),
  );

/** "2005-2015", "2005", "-2015". */
const combineRange = (min = '', max = ''): string => (max ? `${min}-${max}` : min);

/** From the filters as they are edited. */
export const convertSearchParamsToSelectedOptions = (
  params: FilterQueryParams,
): SavedSearchOptions => {
  const search: UnknownRecord = { ...params };
  for (const [range, { min, max }] of Object.entries(RANGE_FIELDS_CONFIG)) {
    delete search[min];
    delete search[max];
    search[range] = combineRange(params[min], params[max]);
  }
  return withoutEmpty(normalizeHullSlugs(search));
};

/** From the query of a search that was sent. */
export const convertProcessedQueryToSelectedOptions = (query: SearchApiQuery): SavedSearchOptions =>
  withoutEmpty(
    Object.fromEntries(
      Object.entries(query)
        .filter(([key]) => isSaved(key))
        // Requests write "&" in their own way; a saved search holds the name itself.
        .map(([key, value]) => [
          key,
          typeof value === 'string' ? value.replaceAll('%26', '&') : value,
        ]),
    ),
  );
