import { useMutation, useQueryClient, type QueryClient } from '@tanstack/react-query';

import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { shouldReachEndpoint } from '@/shared/constants/providers';
import { setUserPendingActions } from '@/shared/slices/app/actions';
import { http } from '@/store';
import { useAppStore } from '@/store/hooks';
import type { ListingSummary } from '@/utils/boats/types';
import { addressPiece } from '@/utils/http';

import { passOnHttpErrors } from '../passOn';
import { boatKeys, type LikedBoatsResult } from './boatQueries';
import { selectLikedList } from './likedBoats';

/** Whatever names a boat: a card, the details, or the id alone. */
export type LikeableBoat = { id: number | string };

type Rollback = {
  oldData: LikedBoatsResult;
  queryKey: ReturnType<typeof boatKeys.likedList>;
};

/** Changes the liked list that the user sees, before the server has answered. */
const createOptimisticUpdate = (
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
const handleMutationError = (queryClient: QueryClient, rollback?: Rollback): void => {
  if (rollback) queryClient.setQueryData(rollback.queryKey, rollback.oldData);
};

const UNLIKE_BOAT_ERROR_MESSAGE = 'Unable to unlike boat.';
const UNLIKE_BOAT_CONTEXT = 'unlikeBoat';

const likedBoatAddress = ({ id }: LikeableBoat) =>
  `${API_ROUTES.LIKED_BOATS}?boats=${addressPiece(id)}`;

const like = (boat: LikeableBoat) =>
  passOnHttpErrors(
    async () => (await http.post(likedBoatAddress(boat))).data,
    'Unable to like boat.',
    'likeBoat',
  );

const unlike = (boat: LikeableBoat) =>
  passOnHttpErrors(
    async () => (await http.delete(likedBoatAddress(boat))).data,
    UNLIKE_BOAT_ERROR_MESSAGE,
    UNLIKE_BOAT_CONTEXT,
  );

/** Changes the liked list at once and puts it back when the request fails. */
const useLikedListMutation = (
  request: (boat: LikeableBoat) => Promise<unknown>,
  change: 'add' | 'remove',
) => {
  const queryClient = useQueryClient();
  // Asked at the press: every heart on the screen has this mutation.
  const { getState } = useAppStore();
  const likes = { mutationKey: boatKeys.liked };

  return useMutation({
    ...likes,
    // One after the other, so that the last press decides.
    scope: { id: 'likes' },
    mutationFn: request,
    onMutate: async (boat: LikeableBoat) => {
      // An answer that is under way would bring the old list back.
      await queryClient.cancelQueries({ queryKey: boatKeys.liked });
      return createOptimisticUpdate(queryClient, selectLikedList(getState()))[change](boat);
    },
    onError: (_error, _boat, rollback) => handleMutationError(queryClient, rollback),
    onSettled: () => {
      // The last of several presses fetches the lists, when the server knows them all.
      if (queryClient.isMutating(likes) > 1) return;
      void queryClient.invalidateQueries({ queryKey: boatKeys.liked });
    },
  });
};

/** Likes a boat; a guest's like waits for the sign-in. */
export const useLikeBoatMutation = () => {
  const { dispatch, getState } = useAppStore();

  return useLikedListMutation(async (boat) => {
    if (shouldReachEndpoint(getState().auth.provider)) return like(boat);
    dispatch(setUserPendingActions({ type: 'likeBoat', payload: { id: boat.id } }));
    return undefined;
  }, 'add');
};

export const useUnlikeBoatMutation = () => useLikedListMutation(unlike, 'remove');
