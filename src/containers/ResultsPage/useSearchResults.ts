/*
 * Runs the current query through three requests, for boats, sponsored boats and spotlight ads, and
 * flattens the loaded pages into one list. All three take the same arguments, so they wait
 * together while a prompt is being resolved. Paging starts from `handleEndReached`, which asks for
 * more only if there is a further page.
 */
import { useCallback, useMemo } from 'react';

import { useSearch, useSponsoredBoats, useSpotlightAdBoats } from '@/queries/search';

import { useNLPSearchAnalytics } from './search/useNLPSearchAnalytics';
import { useResultsRoute } from './search/useResultsRoute';
import { useSearchQuery } from './search/useSearchQuery';

/** The current search with all that the results tab shows of it. */
export const useSearchResults = () => {
  const { name } = useResultsRoute();
  const { query, isNLPResolving } = useSearchQuery();
  const args = { searchQuery: query, routeNameForTracking: name, enabled: !isNLPResolving };

  const { data, error, isPending, isRefetching, isFetchingNextPage, hasNextPage, fetchNextPage } =
    useSearch(args);
  const { data: sponsoredBoats } = useSponsoredBoats(args);
  const { data: spotlightAds } = useSpotlightAdBoats(args);

  // Pending, not loading: without a network the first page waits, and has not found nothing.
  const isInitialLoading = isPending || isNLPResolving;
  const count = data?.pages[0]?.count ?? 0;
  useNLPSearchAnalytics({ isLoading: isInitialLoading, count });

  const records = useMemo(() => data?.pages.flatMap((page) => page.records) ?? [], [data]);
  const getNextPage = useCallback(() => {
    // A list can report its end several times during one load; calls that come while a page is on
    // its way are dropped.
    if (!isFetchingNextPage) void fetchNextPage();
  }, [isFetchingNextPage, fetchNextPage]);
  const handleEndReached = useCallback(() => {
    if (hasNextPage) getNextPage();
  }, [hasNextPage, getNextPage]);

  // `searchId` is the query as JSON, so a new object with equal content keeps the same id.
  return {
    query,
    searchId: useMemo(() => JSON.stringify(query), [query]),
    count,
    records,
    sponsoredBoats,
    spotlightAds,
    isInitialLoading,
    isRefetching,
    isLoadingNextPage: isFetchingNextPage,
    error,
    getNextPage,
    handleEndReached,
  };
};
