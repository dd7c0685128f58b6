/*
 * Loads the user's saved searches and gives them one record shape, whatever the answer leaves out.
 * The cache holds them in the order of the backend; the hook reverses them on reading and asks
 * only when there is an account.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import type { UseQueryOptions } from '@tanstack/react-query';

import { API_ROUTES } from '@/constants/apiRoutes';
import { http } from '@/store';
import { useHasAccount } from '@/store/hooks';
import { normalizeBeamShape } from '@/utils/search/bodyParams';
import type { SavedSearchContent } from '@/utils/search/savedSearchPath';

import { passOnHttpErrors } from '../passOn';
import { retryUpTo } from '../retries';

const THIRTY_MINUTES_MS = 30 * 60 * 1000;

export type SavedSearchRecord = {
  id: string;
  type: 'boats';
  name: string;
  savedDate: string;
  search: SavedSearchContent;
};

/**
 * The key and the fetching function are excluded, so that callers can't put other data under this
 * key.
 */
type ExtraOptions = Partial<Omit<UseQueryOptions<SavedSearchRecord[]>, 'queryKey' | 'queryFn'>>;

const all = ['savedSearches'] as const;

export const savedSearchesKeys = {
  all,
  list: (params: object) => [...all, params] as const,
};

/**
 * The answer before it is evened out: the search may be absent or null, and its path may be
 * absent.
 */
type SavedSearchAnswer = Omit<SavedSearchRecord, 'search'> & {
  search?: Partial<SavedSearchContent> | null;
};

/** A saved search without filters may arrive without its `search` field. */
const toRecord = ({ search, ...record }: SavedSearchAnswer): SavedSearchRecord => ({
  ...record,
  search: {
    ...search,
    path: search?.path ?? '',
    ...(search?.bodyParams && { bodyParams: normalizeBeamShape(search.bodyParams) }),
  },
});

const fetchSavedSearches = async (params: object) => {
  const { data } = await http.get<{ searches?: SavedSearchAnswer[] }>(API_ROUTES.SAVED_SEARCHES, {
    params,
  });
  // A missing list becomes an empty one, so data is undefined only while nothing has been loaded.
  return (data.searches ?? []).map(toRecord);
};

export const savedSearchesQueryOptions = {
  list: (params: object, options?: ExtraOptions) =>
    queryOptions<SavedSearchRecord[]>({
      queryKey: savedSearchesKeys.list(params),
      queryFn: () =>
        passOnHttpErrors(
          () => fetchSavedSearches(params),
          'Failed to get saved searches',
          'getSavedSearches',
        ),
      staleTime: THIRTY_MINUTES_MS,
      retry: retryUpTo(3),
      retryDelay: 1000,
      ...options,
    }),
};

/**
 * Makes a copy, as the cached array must not be changed in place. Being defined outside the hook,
 * it stays the same function and isn't run again on each render.
 */
const newestFirst = (searches: SavedSearchRecord[]) => searches.toReversed();

/** The user's saved searches, newest first. */
export const useSavedSearches = (options?: ExtraOptions) => {
  const enabled = useHasAccount();
  // The caller's options come last: a select of their own replaces the reversal, and an enabled of
  // their own replaces the account check.
  return useQuery(savedSearchesQueryOptions.list({}, { enabled, select: newestFirst, ...options }));
};
