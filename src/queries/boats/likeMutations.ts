import { useMutation, useQueryClient } from '@tanstack/react-query';

import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { shouldReachEndpoint } from '@/shared/constants/providers';
import { setUserPendingActions } from '@/shared/slices/app/actions';
import { http } from '@/store';
import { useAppStore } from '@/store/hooks';
import { addressPiece } from '@/utils/http';

import { passOnHttpErrors } from '../passOn';
import { boatKeys } from './keys';
import { selectLikedList } from './likedBoats';
import { createOptimisticUpdate, handleMutationError } from './optimisticUpdate';
import type { LikeableBoat } from './optimisticUpdate';

export const UNLIKE_BOAT_ERROR_MESSAGE = 'Unable to unlike boat.';
export const UNLIKE_BOAT_CONTEXT = 'unlikeBoat';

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
