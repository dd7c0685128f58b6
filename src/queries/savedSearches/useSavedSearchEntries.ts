import { useMemo } from 'react';

import { useAppSelector } from '@/store/hooks';
import { listSavedSearchEntries } from '@/utils/search/savedSearchCriteria';
import type { SearchEntry } from '@/utils/search/searchCriteria';

import { useBoatClasses } from '../facets';
import type { SavedSearchRecord } from './savedSearches';

/** What a saved search asks for, in words. */
export const useSavedSearchEntries = ({
  search,
}: Pick<SavedSearchRecord, 'search'>): SearchEntry[] => {
  const distanceUnit = useAppSelector(({ settings }) => settings.settings.distance);
  const classes = useBoatClasses(/type/i.test(search.path));
  return useMemo(
    () => listSavedSearchEntries(search, distanceUnit, classes),
    [search, distanceUnit, classes],
  );
};
