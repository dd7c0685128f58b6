import { useCallback, useEffect, useMemo, useRef } from 'react';

import { useSearch, useSponsoredBoats, useSpotlightAdBoats } from '@/queries/search';
import { useAppSelector } from '@/store/hooks';
import {
  ACTION_TYPE,
  DETAILED_PAGE,
  logSiteSearch,
  NLPOrigin,
  SearchMethods,
  SourceComponents,
  SourcePages,
} from '@/utils/analytics';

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

/** The search of a results screen with all that the screen shows of it. */
export const useSearchResults = ({ isReady = true } = {}) => {
  const { name, params, isSavedSearch } = useResultsRoute();
  const { query, isNLPResolving } = useSearchQuery();
  const opening = useAppSelector(({ search }) => (isSavedSearch ? 0 : search.beginnings));
  const args = {
    searchQuery: query,
    routeNameForTracking: isSavedSearch ? `SearchResults/${params.savedsearchid}` : name,
    enabled: isReady && !isNLPResolving,
    opening,
  };

  // The list of a saved search comes without promoted boats: a request of their own brings them.
  const { data, error, isPending, isRefetching, isFetchingNextPage, hasNextPage, fetchNextPage } =
    useSearch({ ...args, isSavedSearch });
  const { data: sponsoredBoats } = useSponsoredBoats(args);
  const { data: spotlightAds } = useSpotlightAdBoats(args);

  // `isPending`, not `isLoading`: offline the query is paused, which must not show "no results".
  const isInitialLoading = isPending || !args.enabled;
  const count = data?.pages[0]?.count ?? 0;
  useNLPSearchAnalytics({ isLoading: isInitialLoading, count });

  const records = useMemo(() => data?.pages.flatMap((page) => page.records) ?? [], [data]);
  const getNextPage = useCallback(() => {
    if (!isFetchingNextPage) void fetchNextPage();
  }, [isFetchingNextPage, fetchNextPage]);
  const handleEndReached = useCallback(() => {
    if (hasNextPage) getNextPage();
  }, [hasNextPage, getNextPage]);

  const searchId = useMemo(() => JSON.stringify(query), [query]);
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
      isLoadingNextPage: isFetchingNextPage,
      nextPageError: error?.message,
      onEndReached: handleEndReached,
      onRetryNextPage: getNextPage,
    },
  };
};
