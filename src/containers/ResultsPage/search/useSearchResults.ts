import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { useSearch, useSponsoredBoats, useSpotlightAdBoats } from '@/queries/search';
import {
  ACTION_TYPE,
  DETAILED_PAGE,
  logSiteSearch,
  NLPOrigin,
  SearchMethods,
  SourceComponents,
  SourcePages,
} from '@/utils/analytics';
import type { SearchApiQuery } from '@/utils/search/searchRequest';

import { useResultsRoute } from './useResultsRoute';
import { useSearchQuery } from './useSearchQuery';

/** Where a prompt can have been typed. */
const PROMPT_PAGES = {
  [NLPOrigin.Home]: {
    detailed_page_name: DETAILED_PAGE.HOME_SCREEN,
    source_page: SourcePages.Home,
  },
  [NLPOrigin.Search]: {
    detailed_page_name: DETAILED_PAGE.SEARCH_FILTERS_SCREEN,
    source_page: SourcePages.Search,
  },
};

/** Reports each prompt once, when its results are there. */
const useNLPSearchAnalytics = ({
  isLoading,
  count,
}: {
  isLoading: boolean;
  count: number;
}): void => {
  const { nlpPending, nlpOrigin, searchTerm } = useResultsRoute().params;
  const prompt = useRef<{ origin: keyof typeof PROMPT_PAGES; keyword: string }>(undefined);

  useEffect(() => {
    if (nlpPending && nlpOrigin && searchTerm) {
      prompt.current = { origin: nlpOrigin, keyword: searchTerm };
    }
  }, [nlpPending, nlpOrigin, searchTerm]);

  useEffect(() => {
    if (!prompt.current || isLoading) return;
    const { origin, keyword } = prompt.current;
    prompt.current = undefined;
    logSiteSearch({
      search_method: SearchMethods.NLSearch,
      action_type: ACTION_TYPE.HEADER_INPUT,
      ...PROMPT_PAGES[origin],
      source_component: SourceComponents.NLSearchInput,
      keyword,
      // The route keeps an unanswered prompt's text; the count is then that of the search before.
      ...(!searchTerm && { result_count: count }),
    }).catch(() => {});
  }, [isLoading, count, searchTerm]);
};

/** Changes with each search that is begun or applied, also when it is the same one again. */
const useSearchId = (query: SearchApiQuery) => {
  const [latest, setLatest] = useState({ query, id: 0 });
  if (latest.query !== query) setLatest({ query, id: latest.id + 1 });
  return latest.id;
};

/** The search of a results screen with all that the screen shows of it. */
export const useSearchResults = ({ isReady = true } = {}) => {
  const { name, params, isSavedSearch } = useResultsRoute();
  const { query, isNLPResolving } = useSearchQuery();
  const args = {
    searchQuery: query,
    routeNameForTracking: isSavedSearch ? `SearchResults/${params.savedsearchid}` : name,
    enabled: isReady && !isNLPResolving,
  };

  // The list of a saved search comes without promoted boats: a request of their own brings them.
  const list = useSearch({ ...args, isSavedSearch });
  const { data, error, isPending, isFetching, isPaused, isRefetching, isRefetchError } = list;
  const { hasNextPage, fetchNextPage, refetch } = list;
  const { data: sponsoredBoats } = useSponsoredBoats(args);
  const { data: spotlightAds } = useSpotlightAdBoats(args);

  // `isPending`, not `isLoading`: offline the query is paused, which must not show "no results".
  const isInitialLoading = isPending || !args.enabled;
  const count = data?.pages[0]?.count ?? 0;
  useNLPSearchAnalytics({ isLoading: isInitialLoading, count });

  const records = useMemo(() => data?.pages.flatMap((page) => page.records) ?? [], [data]);
  const isOutdated = isRefetching || isPaused || isRefetchError;
  const getNextPage = useCallback(async () => {
    // A further page would end a renewal that is under way, and old boats would count as new.
    if (isOutdated && (await refetch({ cancelRefetch: false })).isError) return;
    await fetchNextPage({ cancelRefetch: false });
  }, [isOutdated, refetch, fetchNextPage]);
  const handleEndReached = useCallback(() => {
    if (hasNextPage) void getNextPage();
  }, [hasNextPage, getNextPage]);

  const searchId = useSearchId(query);
  return {
    query,
    searchId,
    count,
    records,
    isInitialLoading,
    /** The search failed before any results were loaded. */
    hasFailed: error !== null && records.length === 0,
    /** What `SearchResultsList` draws. */
    list: {
      data: records,
      sponsoredData: sponsoredBoats,
      spotlightAds,
      searchId,
      isInitialLoading,
      isRefetching,
      isLoadingNextPage: isFetching && (hasNextPage || error !== null),
      nextPageError: error?.message,
      onEndReached: handleEndReached,
      onRetryNextPage: getNextPage,
    },
  };
};
