/*
 * Holds the cache keys and query options for single boats, related and similar boats, and the
 * user's liked boats. Hooks spread these options into `useQuery` or hand them to a prefetch, so
 * that the same key always comes with the same fetcher and lifetimes. Liked boats are also
 * normalised with the rate and length unit from the store before they are cached.
 */
import { queryOptions, type UseQueryOptions } from '@tanstack/react-query';

import { API_ROUTES } from '@/constants/apiRoutes';
import { DEFAULT_CURRENCY } from '@/constants/units';
import { http, store } from '@/store';
import { normalizeResultsAsync } from '@/utils/boats/cards';
import type { BoatDetailsApiRecord, ListingApiRecord, ListingSummary } from '@/utils/boats/types';
import { addressPiece, handleQuaymartAPIError } from '@/utils/http';

import { passOnHttpErrors } from '../passOn';
import { retryUpTo } from '../retries';

/**
 * Keys grow from shared prefixes, and React Query matches by prefix: invalidating `liked` reaches
 * the list of every sort.
 */
const all = ['boats'] as const;
const details = [...all, 'details'] as const;
const relatedLists = [...all, 'related'] as const;
const liked = [...all, 'liked'] as const;

export const boatKeys = {
  all,
  details,
  // Params are compared by content, not identity, but the id by type too: 12 and '12' make two
  // entries.
  detail: (id: number | string, params: object) => [...details, id, params] as const,
  relatedLists,
  // Order counts: [1, 2] and [2, 1] are cached apart.
  relatedList: (ids: readonly number[]) => [...relatedLists, ids] as const,
  similarList: (id: string) => [...all, 'similar', id] as const,
  liked,
  likedList: (sort: string) => [...liked, sort] as const,
};

type SimilarBoats = { boats: ListingSummary[]; query?: { class?: string } };

/** Listings by their ids. */
const getRelatedBoats = async (ids: readonly (number | string)[]): Promise<ListingSummary[]> => {
  // Ids are converted one by one before joining, so the commas stay separators.
  const list = ids.map(addressPiece).join(',');
  const { data } = await http.get<{ records?: ListingSummary[] }>(
    `${API_ROUTES.RELATED_BOATS}?ids=${list}&currency=${DEFAULT_CURRENCY}`,
  );
  return data.records ?? [];
};

/** Boats of the same class, and the search that finds more of them. */
const getSimilarBoats = async (id: string): Promise<SimilarBoats> => {
  const { data } = await http.get<{
    boats?: ListingSummary[];
    searchParameters?: { class?: string };
  }>(`${API_ROUTES.SIMILAR_BOATS}/${addressPiece(id)}?pageSize=10`);
  return { boats: data.boats ?? [], query: data.searchParameters };
};

const TEN_MINUTES_MS = 10 * 60 * 1000;
const DETAIL_RETRIES = 2;

export type LikedBoatsResult = { count: number; boats: ListingSummary[] };

type ExtraOptions<Data> = Partial<Omit<UseQueryOptions<Data>, 'queryKey' | 'queryFn'>>;

const fetchBoat = async (id: number | string, params: object) => {
  const { data } = await http.get<BoatDetailsApiRecord>(`${API_ROUTES.BOAT}/${addressPiece(id)}`, {
    params,
  });
  // Without this, an answer with no id would be cached as a boat and stay fresh for ten minutes.
  if (!data.id) throw new Error('An empty record is no boat');
  return data;
};

const fetchLikedBoats = async (sort: string): Promise<LikedBoatsResult> => {
  try {
    const { data } = await http.get<{ boats?: ListingApiRecord[] }>(API_ROUTES.LIKED_BOATS, {
      params: { sort },
    });
    const { app, settings } = store.getState();
    // An unknown rate becomes an empty string, while a rate of 0 stays '0'.
    const rate = String(app.corvexData.rate ?? '');
    const boats = await normalizeResultsAsync(data.boats ?? [], {
      rate,
      length: settings.settings.length,
    });
    // Counted from the normalised boats; `withLikeChange` then moves the count by one with each
    // like or unlike.
    return { count: boats.length, boats };
  } catch (apiError) {
    return handleQuaymartAPIError({
      apiError,
      defaultErrorMessage: 'Failed to fetch liked boats',
    });
  }
};

export const boatQueryOptions = {
  // `options` are spread last and so can replace the retries and times below, but their type
  // leaves out the key and the fetcher.
  detail: (id: number | string, params: object, options?: ExtraOptions<BoatDetailsApiRecord>) =>
    queryOptions<BoatDetailsApiRecord>({
      queryKey: boatKeys.detail(id, params),
      queryFn: () =>
        passOnHttpErrors(() => fetchBoat(id, params), 'Failed to fetch boat', 'fetchBoat'),
      retry: retryUpTo(DETAIL_RETRIES),
      retryDelay: 500,
      staleTime: TEN_MINUTES_MS,
      // By default, unused details would be dropped after five minutes, while still fresh.
      gcTime: TEN_MINUTES_MS,
      ...options,
    }),

  relatedList: (ids: readonly number[]) =>
    queryOptions({
      queryKey: boatKeys.relatedList(ids),
      queryFn: () =>
        passOnHttpErrors(
          () => getRelatedBoats(ids),
          'Failed to fetch related boats',
          'fetchRelatedBoats',
        ),
      staleTime: TEN_MINUTES_MS,
    }),

  // Never stale by age: mounting again or returning to the app does not refetch it, only an
  // invalidation does.
  similarList: (id: string) =>
    queryOptions({
      queryKey: boatKeys.similarList(id),
      queryFn: () =>
        passOnHttpErrors(
          () => getSimilarBoats(id),
          'Failed to fetch similar boats',
          'fetchSimilarBoats',
        ),
      staleTime: Infinity,
    }),

  // The key holds the sort alone, though the boats also depend on rate and length unit;
  // `usePrefetchLikedBoats` invalidates the lists when either changes.
  likedList: (sort: string, options?: ExtraOptions<LikedBoatsResult>) =>
    queryOptions<LikedBoatsResult>({
      queryKey: boatKeys.likedList(sort),
      queryFn: () => fetchLikedBoats(sort),
      staleTime: TEN_MINUTES_MS,
      ...options,
    }),
};
