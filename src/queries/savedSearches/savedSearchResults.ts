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

import { retryUpTo } from '../retries';
import { getResults } from '../search';
import { useSavedSearches, type SavedSearchRecord } from './savedSearches';

const FIVE_MINUTES_MS = 5 * 60 * 1000;
/** So many rows of the list can be seen at once. */
const ROWS_IN_VIEW = 3;

const all = ['savedSearchResults'] as const;

/** The newest boats of a saved search, whatever its own order. */
const toQuery = (search: SavedSearchContent, distanceUnit: string) => {
  const { distance, priceRevisedSince, ...params } = withoutUnusedPosition(
    parseSavedSearchPath(search.path),
  );
  return {
    ...params,
    ...(distance
      ? { distance: `${distance}${getSavedDistanceUnit(params.uom, distanceUnit)}` }
      : {}),
    ...(priceRevisedSince ? { priceRevisedSince: priceDropDate() } : {}),
    sort: SORT_VALUES.MODIFIED_DESC,
    page: 1,
    bodyParams: savedSearchBodyParams(search),
  };
};

type SavedSearchResultsParams = { searchId: string; query: ReturnType<typeof toQuery> };

export const savedSearchResultsKeys = {
  all,
  list: (params: SavedSearchResultsParams) => [...all, 'list', params] as const,
};

const fetchResults = async ({ searchId, query }: SavedSearchResultsParams) => {
  const page = await getResults(query, DETAILED_PAGE.SAVED_SEARCHES, undefined, true);
  if (page.error === undefined) return page.records;
  const error = new Error(page.error, { cause: page.failure });
  loggers.utils.error('[SavedSearch] Error fetching search record:', { searchId }, error);
  throw error;
};

export const savedSearchResultsQueryOptions = {
  list: (params: SavedSearchResultsParams) =>
    queryOptions({
      queryKey: savedSearchResultsKeys.list(params),
      queryFn: () => fetchResults(params),
      staleTime: FIVE_MINUTES_MS,
      retry: retryUpTo(3),
    }),
};

const optionsOf = ({ id, search }: SavedSearchRecord, distanceUnit: string) =>
  savedSearchResultsQueryOptions.list({ searchId: id, query: toQuery(search, distanceUnit) });

const useDistanceUnit = () => useAppSelector(({ settings }) => settings.settings.distance);

/** The newest boats that a saved search finds. */
export const useSavedSearchResults = (search: SavedSearchRecord) => {
  const queryClient = useQueryClient();
  const { data, isError } = useQuery(optionsOf(search, useDistanceUnit()));
  return {
    data,
    isError,
    /** Tries again for every saved search whose boats are missing. */
    retry: () =>
      queryClient.refetchQueries({
        queryKey: all,
        predicate: ({ state }) => state.status === 'error',
      }),
  };
};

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
