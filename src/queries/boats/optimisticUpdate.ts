import type { QueryClient } from '@tanstack/react-query';

import type { ListingSummary } from '@/utils/boats/types';

import { boatKeys } from './keys';
import type { LikedBoatsResult } from './queryOptions';

/** Whatever names a boat: a card, the details, or the id alone. */
export type LikeableBoat = { id: number | string };

export type Rollback = {
  oldData: LikedBoatsResult;
  queryKey: ReturnType<typeof boatKeys.likedList>;
};

/** Changes the liked list that the user sees, before the server has answered. */
export const createOptimisticUpdate = (
  queryClient: QueryClient,
  { likedBoatsSort, rate, length }: { likedBoatsSort: string; rate: string; length: string },
) => {
  const queryKey = boatKeys.likedList({ sort: likedBoatsSort, rate, length });

  const change = (update: (list: LikedBoatsResult) => LikedBoatsResult): Rollback | undefined => {
    const oldData = queryClient.getQueryData<LikedBoatsResult>(queryKey);
    if (!oldData) return undefined;
    queryClient.setQueryData(queryKey, update(oldData));
    return { oldData, queryKey };
  };

  return {
    add: (boat: LikeableBoat) =>
      change(({ count, boats }) => ({
        count: count + 1,
        boats: [...boats, { ...boat, id: Number(boat.id) } as ListingSummary],
      })),
    remove: (boat: LikeableBoat) =>
      change(({ count, boats }) => ({
        count: count - 1,
        boats: boats.filter(({ id }) => String(id) !== String(boat.id)),
      })),
  };
};

/** Puts the list back as it was. */
export const handleMutationError = (queryClient: QueryClient, rollback?: Rollback): void => {
  if (rollback) queryClient.setQueryData(rollback.queryKey, rollback.oldData);
};
