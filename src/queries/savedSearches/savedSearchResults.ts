import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useAppSelector } from '@/store/hooks';
import { DETAILED_PAGE } from '@/utils/analytics';
import { loggers } from '@/utils/logging';
import { priceDropDate } from '@/utils/search/priceDropDate';
import {
  parseSavedSearchPath,
  savedSearchBodyParams,
  withoutUnusedPosition,
  type SavedSearchContent,
} from '@/utils/search/savedSearchPath';
import { SORT_VALUES } from '@/utils/search/sortOptions';
import { getSavedDistanceUnit } from '@/utils/search/units';

import { getResults } from '../search';
import { useSavedSearches, type SavedSearchRecord } from './savedSearches';

const FIVE_MINUTES_MS = 5 * 60 * 1000;
/** So many rows of the list can be seen at once. */
const ROWS_IN_VIEW = 3;

type SavedSearchResultsParams = { searchId: string; distanceUnit: string } & SavedSearchContent;

const all = ['savedSearchResults'] as const;

export const savedSearchResultsKeys = {
  all,
  list: (params: SavedSearchResultsParams) => [...all, 'list', params] as const,
};

/** The newest boats of a saved search, whatever its own order. */
const toQuery = ({ path, bodyParams, distanceUnit }: SavedSearchResultsParams) => {
  const { distance, priceRevisedSince, ...params } = withoutUnusedPosition(
    parseSavedSearchPath(path),
  );
  return {
    ...params,
    ...(distance
      ? { distance: `${distance}${getSavedDistanceUnit(params.uom, distanceUnit)}` }
      : {}),
    ...(priceRevisedSince ? { priceRevisedSince: priceDropDate() } : {}),
    sort: SORT_VALUES.MODIFIED_DESC,
    page: 1,
    bodyParams,
  };
};

const fetchResults = async (params: SavedSearchResultsParams) => {
  const page = await getResults(toQuery(params), DETAILED_PAGE.SAVED_SEARCHES, undefined, true);
  if (page.error === undefined) return page.records;
  loggers.utils.error('[SavedSearch] Error fetching search record:', {
    searchId: params.searchId,
    error: page.error,
  });
  throw new Error(page.error);
};

export const savedSearchResultsQueryOptions = {
  list: (params: SavedSearchResultsParams) =>
    queryOptions({
      queryKey: savedSearchResultsKeys.list(params),
      queryFn: () => fetchResults(params),
      staleTime: FIVE_MINUTES_MS,
    }),
};

const optionsOf = ({ id, search }: SavedSearchRecord, distanceUnit: string) =>
  savedSearchResultsQueryOptions.list({
    searchId: id,
    path: search.path,
    bodyParams: savedSearchBodyParams(search),
    distanceUnit,
  });

const useDistanceUnit = () => useAppSelector(({ settings }) => settings.settings.distance);

/** The newest boats that a saved search finds. */
export const useSavedSearchResults = (search: SavedSearchRecord) =>
  useQuery(optionsOf(search, useDistanceUnit()));

/** Fetches the results of the first saved searches before their rows are drawn. */
export const usePrefetchSavedSearchResults = (): void => {
  const queryClient = useQueryClient();
  const distanceUnit = useDistanceUnit();
  const { data: searches } = useSavedSearches();

  useEffect(() => {
    for (const search of searches?.slice(0, ROWS_IN_VIEW) ?? []) {
      void queryClient.prefetchQuery(optionsOf(search, distanceUnit));
    }
  }, [queryClient, searches, distanceUnit]);
};
