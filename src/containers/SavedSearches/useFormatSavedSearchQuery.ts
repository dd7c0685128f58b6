/*
 * Turns the stored path and body filters into search parameters and a list of criteria in a single
 * pass, so both describe the same search.
 */
import { useMemo } from 'react';

import type { SavedSearchRecord } from '@/queries/savedSearches';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';
import { formatSavedSearchQuery } from '@/utils/search/savedSearchCriteria';
import { buildSearchParams } from '@/utils/search/savedSearchPath';
import type { SearchEntry } from '@/utils/search/searchCriteria';
import type { BrowseTypeEntry } from '@/utils/search/typeClass';

/** A saved search as a search that can be run, and what it asks for. */
export const useFormatSavedSearchQuery = (
  { search }: Pick<SavedSearchRecord, 'search'>,
  typesMap: readonly BrowseTypeEntry[],
  distanceUnit: string,
): [query: SearchQueryParams, entries: SearchEntry[]] => {
  const path = search?.path ?? '';
  const bodyParams = search?.bodyParams;
  // The result is kept while the path and the other inputs are unchanged, even if the record is a
  // new object.
  return useMemo(() => {
    const [params, entries] = formatSavedSearchQuery(
      path,
      typesMap,
      distanceUnit,
      undefined,
      bodyParams,
    );
    // Without a path a copy of the defaults is returned, so that the shared constant isn't handed
    // out.
    return [path ? buildSearchParams(params) : { ...DEFAULT_SEARCH_PARAMS }, entries];
  }, [path, bodyParams, typesMap, distanceUnit]);
};
