import {
  useInfiniteQuery,
  type InfiniteData,
  type UseInfiniteQueryOptions,
} from '@tanstack/react-query';
import isEqual from 'fast-deep-equal';

import { PAGE_SIZE } from '@/shared/constants/searchParams';
import { useAppSelector } from '@/store/hooks';
import type { SpotlightAd } from '@/utils/ads';
import type { ListingSummary } from '@/utils/boats/types';
import { LOGGER } from '@/utils/logging';
import { FeatureFlagNames, useRemoteConfigContext } from '@/utils/remoteConfig';

import { ERROR_MESSAGE_BOATS_FETCH, getResults } from './getResults';
import { retryUpTo } from '../retries';

import type { SearchArgs, SearchResultsPage } from './types';

const ERROR_MESSAGE_FAILED_TO_FETCH_RESULTS = 'Failed to fetch results in fetchResults:';
const ONE_MINUTE = 60_000;
const RETRIES = 1;

const all = ['search'] as const;

export const searchKeys = {
  all,
  search: (args: SearchArgs) => [...all, 'infiniteList', args] as const,
};

type SearchKey = ReturnType<typeof searchKeys.search>;
export type SearchPages = InfiniteData<SearchResultsPage, number>;
type Options<Data> = UseInfiniteQueryOptions<SearchResultsPage, Error, Data, SearchKey, number>;
export type SearchOverrides<Data = SearchPages> = Partial<Omit<Options<Data>, 'queryKey'>>;

const fetchPage = async (args: SearchArgs, page: number): Promise<SearchResultsPage> => {
  const { params, routeNameForTracking, corvexRate, isAdbutlerEnabled, isSavedSearch } = args;
  const results = await getResults(
    { ...params, page, pageSize: params.pageSize ?? PAGE_SIZE },
    routeNameForTracking,
    corvexRate?.toString(),
    isSavedSearch,
    page === 1 && isAdbutlerEnabled,
  );
  if (results.error === undefined) return results;
  const { error, failure: cause } = results;
  LOGGER.error(ERROR_MESSAGE_FAILED_TO_FETCH_RESULTS, new Error(error, { cause }));
  throw new Error(ERROR_MESSAGE_BOATS_FETCH, { cause });
};

const getNextPage = (last: SearchResultsPage, pages: SearchResultsPage[], lastPage: number) => {
  const loaded = pages.reduce((total, { records }) => total + records.length, 0);
  return loaded < last.count ? lastPage + 1 : undefined;
};

const isWithoutPages = (query: { state: { data?: unknown } }) => query.state.data === undefined;

export const searchQueryOptions = {
  search: <Data = SearchPages>(
    args: SearchArgs,
    overrides?: SearchOverrides<Data>,
  ): Options<Data> => ({
    queryKey: searchKeys.search(args),
    queryFn: ({ pageParam }) => fetchPage(args, pageParam),
    initialPageParam: 1,
    getNextPageParam: getNextPage,
    staleTime: ONE_MINUTE,
    // Coming back to the app keeps the pages that are there: each would be fetched anew, with its ads.
    refetchOnWindowFocus: isWithoutPages,
    refetchOnReconnect: isWithoutPages,
    // The client already repeats an answer 503.
    retry: retryUpTo(RETRIES),
    // A financing rate that arrives late adds payments to the list, it does not blank it.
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
  const args: SearchArgs = {
    params: searchQuery,
    routeNameForTracking,
    corvexRate: useAppSelector(({ app }) => app.corvexData.rate ?? undefined),
    isAdbutlerEnabled: isParameterEnabled(FeatureFlagNames.ENABLE_ADBUTLER),
    isSavedSearch,
  };
  return useInfiniteQuery(searchQueryOptions.search(args, overrides as SearchOverrides<Data>));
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
