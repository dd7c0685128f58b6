/*
 * Fetches the newest boats of saved searches and caches them by search id and complete request.
 * The row hook and the prefetching hook build their options with the same function from the same
 * store values, so a row finds what was prefetched under its key. A changed setting or location
 * permission that alters the request leads to another cache entry. Failures that the search
 * returns as a value are thrown again here, because the query library retries and reports only
 * what is thrown.
 */
import { queryOptions, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import type { UnitSystem } from '@/constants/units';
import { useAppSelector } from '@/store/hooks';
import type { LocationPermissionState } from '@/store/slices/app/types';
import { readSavedSearch } from '@/store/slices/search';
import { DETAILED_PAGE } from '@/utils/analytics';
import { loggers } from '@/utils/logging';
import type { SavedSearchContent } from '@/utils/search/savedSearchPath';
import { makeQuery } from '@/utils/search/searchRequest';
import { SORT_VALUES } from '@/utils/search/sortOptions';

import { retryUpTo } from '../retries';
import { getResults } from '../search';
import { useSavedSearches, type SavedSearchRecord } from './savedSearches';

/**
 * For this long a row that appears uses the cached boats without a new request.
 */
const FIVE_MINUTES_MS = 5 * 60 * 1000;
/** So many rows of the list can be seen at once. */
const ROWS_IN_VIEW = 3;

const all = ['savedSearchResults'] as const;

type Surroundings = { settings: UnitSystem; location: LocationPermissionState };

/** The newest boats of a saved search, whatever its own order. */
const toQuery = (saved: SavedSearchContent, { settings, location }: Surroundings) => {
  const { queryParams, bodyParams, useCurrentLocation } = readSavedSearch(saved, settings.length);
  // The sort stands after the spread and so replaces the saved one: price-asc and year-desc give
  // the same query.
  const search = {
    queryParams: { ...queryParams, sort: SORT_VALUES.MODIFIED_DESC },
    useCurrentLocation,
  };
  // The body filters become part of the query and thereby of the cache key, so searches that
  // differ only in them don't share boats.
  return { ...makeQuery({ search, settings, location }), bodyParams };
};

type SavedSearchResultsParams = { searchId: string; query: ReturnType<typeof toQuery> };

export const savedSearchResultsKeys = {
  all,
  // The library compares keys by content, so a query object built anew on each render still finds
  // its entry.
  list: (params: SavedSearchResultsParams) => [...all, 'list', params] as const,
};

const fetchResults = async ({ searchId, query }: SavedSearchResultsParams) => {
  // The last argument marks a saved search, which sets the number of sponsored boats to 0.
  const page = await getResults(query, DETAILED_PAGE.SAVED_SEARCHES, true);
  if (page.error === undefined) return page.records;
  // The message is the one for display; the cause keeps what originally went wrong.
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

const optionsOf = ({ id, search }: SavedSearchRecord, surroundings: Surroundings) =>
  savedSearchResultsQueryOptions.list({ searchId: id, query: toQuery(search, surroundings) });

const useSurroundings = (): Surroundings => {
  const settings = useAppSelector((state) => state.settings.settings);
  const location = useAppSelector(({ app }) => app.permissions.location);
  // Keeps one object while both values stay the same. A new one per render would run the
  // prefetching effect each time.
  return useMemo(() => ({ settings, location }), [settings, location]);
};

/** The newest boats that a saved search finds. */
export const useSavedSearchResults = (search: SavedSearchRecord) => {
  const queryClient = useQueryClient();
  const { data, isError } = useQuery(optionsOf(search, useSurroundings()));
  return {
    data,
    isError,
    /** Tries again for every saved search whose boats are missing. */
    retry: () =>
      queryClient.refetchQueries({
        queryKey: all,
        // Goes by the state and not by the search, so one call covers the failed rows together and
        // leaves loaded ones untouched.
        predicate: ({ state }) => state.status === 'error',
      }),
  };
};

/** Fetches the results of the first saved searches before their rows are drawn. */
export const usePrefetchSavedSearchResults = (): void => {
  const queryClient = useQueryClient();
  const surroundings = useSurroundings();
  const { data: searches } = useSavedSearches();

  useEffect(() => {
    for (const search of searches?.slice(0, ROWS_IN_VIEW) ?? []) {
      // Not awaited: prefetchQuery doesn't reject, and it skips entries that are still fresh.
      void queryClient.prefetchQuery(optionsOf(search, surroundings));
    }
  }, [queryClient, searches, surroundings]);
};
