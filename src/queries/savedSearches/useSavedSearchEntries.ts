/*
 * Combines a saved search with the boat classes and memoizes the resulting entries until either
 * changes.
 */
import { useMemo } from 'react';

import { listSavedSearchEntries } from '@/utils/search/savedSearchCriteria';
import type { SearchEntry } from '@/utils/search/searchCriteria';

import { useBoatClasses } from '../facets';
import type { SavedSearchRecord } from './savedSearches';

/** What a saved search asks for, in words. */
export const useSavedSearchEntries = ({
  search,
}: Pick<SavedSearchRecord, 'search'>): SearchEntry[] => {
  // True for a path that contains "type" in any case, as multiFacetedBoatTypeClass does.
  const classes = useBoatClasses(/type/i.test(search.path));
  return useMemo(() => listSavedSearchEntries(search, classes), [search, classes]);
};
