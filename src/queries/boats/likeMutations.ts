import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';

import { API_ROUTES } from '@/constants/apiRoutes';
import { shouldReachEndpoint } from '@/constants/providers';
import { http } from '@/store';
import { useAppStore } from '@/store/hooks';
import { setUserPendingActions } from '@/store/slices/app/actions';
import type { ListingSummary } from '@/utils/boats/types';
import { addressPiece, showFailure } from '@/utils/http';

import { passOnHttpErrors } from '../passOn';
import { sendOrFind } from '../sendOrFind';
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

/** The pending likes and unlikes, oldest first, for one boat or for all. */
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

const ask = (method: 'post' | 'delete', boat: LikeableBoat, failure: string, context: string) =>
  passOnHttpErrors(
    () =>
      sendOrFind(
        async () => {
          await http[method](`${API_ROUTES.LIKED_BOATS}?boats=${addressPiece(boat.id)}`);
          return true;
        },
        async () => {
          const { data } = await http.get<{ boats?: LikeableBoat[] }>(API_ROUTES.LIKED_BOATS);
          return (data.boats ?? []).some((one) => isSameBoat(one, boat)) === (method === 'post');
        },
      ),
    failure,
    context,
  );

const LIKE_FAILED = 'Unable to like boat.';
const UNLIKE_FAILED = 'Unable to unlike boat.';

/** Updates the cached lists on success; until then the UI applies `useLikeChanges` to them. */
const useLikeChangeMutation = (
  change: keyof typeof KEYS,
  boatId: number | string | undefined,
  mutationFn: (boat: LikeableBoat) => Promise<unknown>,
  failure?: string,
) => {
  const queryClient = useQueryClient();
  const lists = { queryKey: boatKeys.liked };

  return useMutation({
    mutationKey: KEYS[change],
    // For each boat one after the other, so that the last press decides.
    scope: { id: `like ${boatId}` },
    // Fail at once when offline: a paused mutation could be lost without the user knowing.
    networkMode: 'always',
    mutationFn,
    onSuccess: async (_answer, boat) => {
      // A list request in flight may not include this change yet.
      await queryClient.cancelQueries(lists);
      queryClient.setQueriesData<LikedBoatsResult>(
        lists,
        (list) => list && withLikeChange(list, { boat, isLiked: change === 'like' }),
      );
    },
    onError: (error) => {
      if (failure) showFailure(error, failure);
    },
    onSettled: async () => {
      const isListThere = queryClient.getQueriesData(lists).some(([, list]) => list);
      const refreshed = queryClient.invalidateQueries(lists);
      // With no list cached, stay pending until it loads: only that keeps the heart filled.
      if (!isListThere) await refreshed;
    },
  });
};

/**
 * Likes the boat with this id; a guest's like is deferred until sign-in. With `isAskedFor` false
 * (an automatic like), a failure is not shown to the user.
 */
export const useLikeBoatMutation = (
  boatId?: number | string,
  { isAskedFor = true }: { isAskedFor?: boolean } = {},
) => {
  const { dispatch, getState } = useAppStore();
  const like = async (boat: LikeableBoat) => {
    if (shouldReachEndpoint(getState().auth.provider)) {
      await ask('post', boat, LIKE_FAILED, 'likeBoat');
    } else {
      dispatch(setUserPendingActions({ type: 'likeBoat', payload: { id: boat.id } }));
    }
  };
  return useLikeChangeMutation('like', boatId, like, isAskedFor ? LIKE_FAILED : undefined);
};

const unlike = (boat: LikeableBoat) => ask('delete', boat, UNLIKE_FAILED, 'unlikeBoat');

export const useUnlikeBoatMutation = (boatId?: number | string) =>
  useLikeChangeMutation('unlike', boatId, unlike, UNLIKE_FAILED);
