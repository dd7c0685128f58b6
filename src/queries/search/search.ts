import {
  useInfiniteQuery,
  useQueryClient,
  type InfiniteData,
  type QueryClient,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';
import isEqual from 'fast-deep-equal';
import { useEffect, useEffectEvent } from 'react';

import { HTTP_STATUS } from '@/constants/http';
import { PAGE_SIZE } from '@/constants/searchParams';
import { store } from '@/store';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';
import type { SpotlightAd } from '@/utils/ads';
import type { ListingSummary } from '@/utils/boats/types';
import { requestErrorOf } from '@/utils/http';
import { LOGGER } from '@/utils/logging';
import { FeatureFlagNames, useRemoteConfigContext } from '@/utils/remoteConfig';

import { addPayments, ERROR_MESSAGE_BOATS_FETCH, getResults } from './getResults';
import { retryUpTo } from '../retries';

import type { SearchArgs, SearchResultsPage } from './types';

const ERROR_MESSAGE_FAILED_TO_FETCH_RESULTS = 'Failed to fetch results in fetchResults:';
const ONE_MINUTE = 60_000;

const all = ['search'] as const;

export const searchKeys = {
  all,
  search: (args: SearchArgs) => [...all, 'infiniteList', args] as const,
};

type SearchKey = ReturnType<typeof searchKeys.search>;
export type SearchPages = InfiniteData<SearchResultsPage, number>;
type Options<Data> = UseInfiniteQueryOptions<SearchResultsPage, Error, Data, SearchKey, number>;
export type SearchOverrides<Data = SearchPages> = Partial<Omit<Options<Data>, 'queryKey'>>;

const getRate = ({ app }: RootState) => app.corvexData.rate;

const fetchPage = async (args: SearchArgs, page: number): Promise<SearchResultsPage> => {
  const { params, routeNameForTracking, isAdbutlerEnabled, isSavedSearch } = args;
  const results = await getResults(
    { ...params, page, pageSize: params.pageSize ?? PAGE_SIZE },
    routeNameForTracking,
    isSavedSearch,
    page === 1 && isAdbutlerEnabled,
  );
  if (results.error === undefined) {
    return addPayments(results, getRate(store.getState()));
  }
  const { error, failure: cause } = results;
  LOGGER.error(ERROR_MESSAGE_FAILED_TO_FETCH_RESULTS, new Error(error, { cause }));
  throw new Error(ERROR_MESSAGE_BOATS_FETCH, { cause });
};

/** Prices what was found before the financing rate was known, without asking for it again. */
const priceFormerResults = async (client: QueryClient, rate: number | null) => {
  for (const [key, found] of client.getQueriesData<SearchPages>({ queryKey: searchKeys.all })) {
    if (!found) continue;
    const pages = await Promise.all(found.pages.map((page) => addPayments(page, rate)));
    if (pages.every((page, index) => page === found.pages[index])) continue;
    client.setQueryData<SearchPages>(key, (latest) =>
      latest === found ? { ...found, pages } : latest,
    );
  }
};

const getNextPage = (last: SearchResultsPage, pages: SearchResultsPage[], lastPage: number) => {
  // An empty page ends the list even below `count`: a boat may have been sold meanwhile.
  if (last.records.length === 0) return undefined;
  const loaded = pages.reduce((total, { records }) => total + records.length, 0);
  return loaded < last.count ? lastPage + 1 : undefined;
};

export const searchQueryOptions = {
  search: <Data = SearchPages>(
    args: SearchArgs,
    overrides?: SearchOverrides<Data>,
  ): Options<Data> => ({
    queryKey: searchKeys.search(args),
    queryFn: ({ pageParam }) => fetchPage(args, pageParam),
    initialPageParam: 1,
    getNextPageParam: getNextPage,
    // A refetch takes a request for each page, so a long list stays fresh for longer.
    staleTime: ({ state }) => ONE_MINUTE * (state.data?.pages.length ?? 1),
    // As by default, but for an answer 503, which the client has already repeated.
    retry: (failures, error) =>
      requestErrorOf(error)?.response?.status !== HTTP_STATUS.SERVICE_UNAVAILABLE &&
      retryUpTo(3)(failures, error),
    // Keep the results while refetching the same search, as when a setting loads late.
    placeholderData: (previous, query) =>
      isEqual(query?.queryKey[2].params, args.params) ? previous : undefined,
    ...overrides,
  }),
};

export type UseSearchArgs<Data = SearchPages> = SearchOverrides<Data> & {
  searchQuery: SearchArgs['params'];
  routeNameForTracking: string;
  isSavedSearch?: boolean;
};

/** The results of a search, page by page. */
export const useSearch = <Data = SearchPages>({
  searchQuery,
  routeNameForTracking,
  isSavedSearch = false,
  ...overrides
}: UseSearchArgs<Data>) => {
  const { isParameterEnabled } = useRemoteConfigContext();
  const client = useQueryClient();
  const rate = useAppSelector(getRate);
  const { enabled } = overrides;

  const args: SearchArgs = {
    params: searchQuery,
    routeNameForTracking,
    isAdbutlerEnabled: isParameterEnabled(FeatureFlagNames.ENABLE_ADBUTLER),
    isSavedSearch,
  };
  const begin = useEffectEvent(() => {
    const options = searchQueryOptions.search(args);
    client.infiniteQuery({ ...options, staleTime: ONE_MINUTE, pages: 1 }).catch(() => {});
  });
  // Before `useInfiniteQuery`, which would load all pages of an old list.
  useEffect(() => {
    if (enabled !== false) begin();
  }, [searchQuery, enabled]);
  const query = useInfiniteQuery(
    searchQueryOptions.search(args, overrides as SearchOverrides<Data>),
  );
  const { data } = query;

  // Also when `data` changes: a page fetched as the rate arrived restores the unpriced pages.
  useEffect(() => void priceFormerResults(client, rate), [client, rate, data]);
  return query;
};

const selectSponsoredBoats = ({ pages }: SearchPages): ListingSummary[] =>
  (pages[0]?.sponsoredBoats ?? []).map((boat) => ({ ...boat, sponsored: true }));

const selectSpotlightAds = ({ pages }: SearchPages): SpotlightAd[] => pages[0]?.spotlightAds ?? [];

const NONE: never[] = [];

/** The sponsored listings of a search; given the list's own arguments, they cost no request. */
export const useSponsoredBoats = (args: UseSearchArgs) => {
  const { data = NONE } = useSearch<ListingSummary[]>({ ...args, select: selectSponsoredBoats });
  return { data };
};

/** The ads of a search; given the list's own arguments, they cost no request. */
export const useSpotlightAdBoats = (args: UseSearchArgs) => {
  const { data = NONE } = useSearch<SpotlightAd[]>({ ...args, select: selectSpotlightAds });
  return { data };
};
