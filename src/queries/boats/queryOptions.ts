/*
 * Builds React Query options for one boat, for related boats and for the liked list, joining a key
 * from boatKeys to the request that fills its cache entry. An answer stays fresh for ten minutes
 * in each case. The caller's options are spread last in detail and likedList, so they override the
 * defaults here, though their type leaves out the key and the query function.
 */
import { queryOptions } from '@tanstack/react-query';
import type { UseQueryOptions } from '@tanstack/react-query';

import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { HTTP_STATUS } from '@/shared/constants/http';
import { http } from '@/store';
import { normalizeResultsAsync } from '@/utils/boats/cards';
import type { BoatDetailsApiRecord, ListingApiRecord, ListingSummary } from '@/utils/boats/types';
import { addressPiece, handleQuaymartAPIError, HttpClientError } from '@/utils/http';

import { passOnHttpErrors } from '../passOn';
import { boatKeys } from './keys';
import type { LikedListParams } from './keys';
import { getRelatedBoats } from './relatedBoats';

const TEN_MINUTES_MS = 10 * 60 * 1000;
const DETAIL_RETRIES = 2;

/**
 * count is the backend's number and is not derived from boats, so a change to the cached list has
 * to adjust both.
 */
export type LikedBoatsResult = { count: number; boats: ListingSummary[] };

type ExtraOptions<Data> = Partial<Omit<UseQueryOptions<Data>, 'queryKey' | 'queryFn'>>;

const isGone = (error: Error) =>
  error instanceof HttpClientError && error.response?.status === HTTP_STATUS.NOT_FOUND;

const fetchBoat = async (id: number | string, params: object) => {
  const { data } = await http.get<BoatDetailsApiRecord>(`${API_ROUTES.BOAT}/${addressPiece(id)}`, {
    params,
  });
  return data;
};

const fetchLikedBoats = async ({
  sort,
  rate,
  length,
}: LikedListParams): Promise<LikedBoatsResult> => {
  try {
    const { data } = await http.get<{ count: number; boats: ListingApiRecord[] }>(
      API_ROUTES.LIKED_BOATS,
      { params: { sort } },
    );
    // Only sort goes to the backend; rate and length take effect here, when the records become
    // cards. A failed conversion reaches the same catch as a failed request.
    return { count: data.count, boats: await normalizeResultsAsync(data.boats, { rate, length }) };
  } catch (apiError) {
    return handleQuaymartAPIError({
      apiError,
      defaultErrorMessage: 'Failed to fetch liked boats',
    });
  }
};

export const boatQueryOptions = {
  detail: (id: number | string, params: object, options?: ExtraOptions<BoatDetailsApiRecord>) =>
    queryOptions<BoatDetailsApiRecord>({
      queryKey: boatKeys.detail(id, params),
      queryFn: () =>
        passOnHttpErrors(() => fetchBoat(id, params), 'Failed to fetch boat', 'fetchBoat'),
      // failures is 0 at the first error, so a limit of 2 allows three attempts in all, while a
      // 404 ends it after one.
      retry: (failures, error) => !isGone(error) && failures < DETAIL_RETRIES,
      retryDelay: 500,
      staleTime: TEN_MINUTES_MS,
      // Otherwise they are gone five minutes after their page is.
      gcTime: TEN_MINUTES_MS,
      ...options,
    }),

  relatedList: (ids: readonly number[]) =>
    queryOptions({
      queryKey: boatKeys.relatedList(ids),
      // getRelatedBoats resolves to an empty list when its request fails, so this query then
      // succeeds without boats.
      queryFn: () => getRelatedBoats(ids),
      staleTime: TEN_MINUTES_MS,
    }),

  likedList: (params: LikedListParams, options?: ExtraOptions<LikedBoatsResult>) =>
    queryOptions<LikedBoatsResult>({
      queryKey: boatKeys.likedList(params),
      queryFn: () => fetchLikedBoats(params),
      staleTime: TEN_MINUTES_MS,
      ...options,
    }),
};
