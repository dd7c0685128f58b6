import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';

import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { shouldReachEndpoint } from '@/shared/constants/providers';
import { showToast, ToastTypes } from '@/shared/lib/toast';
import { setUserPendingActions } from '@/shared/slices/app/actions';
import { http } from '@/store';
import { useAppStore } from '@/store/hooks';
import type { ListingSummary } from '@/utils/boats/types';
import { addressPiece, isOfFormerUser } from '@/utils/http';

import { passOnHttpErrors } from '../passOn';
import { boatKeys, type LikedBoatsResult } from './boatQueries';

/** Whatever names a boat: a card, the details, or the id alone. */
export type LikeableBoat = { id: number | string };

/** A pressed heart. */
export type LikeChange = { boat: LikeableBoat; isLiked: boolean };

const KEYS = { like: [...boatKeys.liked, 'like'], unlike: [...boatKeys.liked, 'unlike'] } as const;

export const isSameBoat = (one: LikeableBoat, other: LikeableBoat) =>
  String(one.id) === String(other.id);

/** The list as it is after the change. */
export const withLikeChange = (
  list: LikedBoatsResult,
  { boat, isLiked }: LikeChange,
): LikedBoatsResult => {
  const others = list.boats.filter((one) => !isSameBoat(one, boat));
  const wasLiked = others.length < list.boats.length;
  if (wasLiked === isLiked) return list;
  return isLiked
    ? {
        count: list.count + 1,
        boats: [...others, { ...boat, id: Number(boat.id) } as ListingSummary],
      }
    : { count: list.count - 1, boats: others };
};

/** What the user has pressed and the server has not answered yet, in this order; of one boat or all. */
export const useLikeChanges = (boat?: LikeableBoat): LikeChange[] =>
  useMutationState({
    filters: {
      mutationKey: boatKeys.liked,
      status: 'pending',
      predicate: ({ state }) => !boat || isSameBoat(state.variables as LikeableBoat, boat),
    },
    select: ({ options, state }) => ({
      boat: state.variables as LikeableBoat,
      isLiked: options.mutationKey === KEYS.like,
    }),
  });

const ask = (method: 'post' | 'delete', { id }: LikeableBoat, failure: string, context: string) =>
  passOnHttpErrors(
    async () => {
      await http[method](`${API_ROUTES.LIKED_BOATS}?boats=${addressPiece(id)}`);
    },
    failure,
    context,
  );

const LIKE_FAILED = 'Unable to like boat.';
const UNLIKE_FAILED = 'Unable to unlike boat.';

/** The lists follow once the server has agreed; until then they are drawn with what is pressed. */
const useLikeChangeMutation = (
  change: keyof typeof KEYS,
  boatId: number | string | undefined,
  mutationFn: (boat: LikeableBoat) => Promise<void>,
  failure: string,
) => {
  const queryClient = useQueryClient();
  const lists = { queryKey: boatKeys.liked };

  return useMutation({
    mutationKey: KEYS[change],
    // For each boat one after the other, so that the last press decides.
    scope: { id: `like ${boatId}` },
    // Without a network it fails at once: a like that waits could be lost without a word.
    networkMode: 'always',
    mutationFn,
    onSuccess: async (_answer, boat) => {
      // A list that is under way may not know of it yet.
      await queryClient.cancelQueries(lists);
      queryClient.setQueriesData<LikedBoatsResult>(
        lists,
        (list) => list && withLikeChange(list, { boat, isLiked: change === 'like' }),
      );
    },
    onError: (error) => {
      if (!isOfFormerUser(error)) showToast({ type: ToastTypes.GENERIC_ERROR, text1: failure });
    },
    onSettled: async () => {
      const isListThere = queryClient.getQueriesData(lists).some(([, list]) => list);
      const refreshed = queryClient.invalidateQueries(lists);
      // Without a list only this mutation knows that the heart is filled.
      if (!isListThere) await refreshed;
    },
  });
};

/** Likes the boat with this id; a guest's like waits for the sign-in. */
export const useLikeBoatMutation = (boatId?: number | string) => {
  const { dispatch, getState } = useAppStore();
  const like = async (boat: LikeableBoat) => {
    if (shouldReachEndpoint(getState().auth.provider)) {
      await ask('post', boat, LIKE_FAILED, 'likeBoat');
    } else {
      dispatch(setUserPendingActions({ type: 'likeBoat', payload: { id: boat.id } }));
    }
  };
  return useLikeChangeMutation('like', boatId, like, LIKE_FAILED);
};

const unlike = (boat: LikeableBoat) => ask('delete', boat, UNLIKE_FAILED, 'unlikeBoat');

export const useUnlikeBoatMutation = (boatId?: number | string) =>
  useLikeChangeMutation('unlike', boatId, unlike, UNLIKE_FAILED);
