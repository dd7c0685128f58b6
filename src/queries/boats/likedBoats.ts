import { keepPreviousData, useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useMemo } from 'react';

import { MY_BOATS_TABS } from '@/constants/texts';
import { navigateToMyBoats } from '@/navigation';
import { useAppSelector, useHasAccount } from '@/store/hooks';
import { MAX_BOATS } from '@/utils/boats/cards';

import { boatKeys, boatQueryOptions, type LikedBoatsResult } from './boatQueries';
import { isSameBoat, useLikeChanges, withLikeChange, type LikeableBoat } from './likeMutations';

const useLikedBoatsOptions = (options?: Parameters<typeof boatQueryOptions.likedList>[1]) => {
  const sort = useAppSelector(({ app }) => app.likedBoatsSort);
  const enabled = useHasAccount();
  return {
    ...boatQueryOptions.likedList(sort, { enabled, ...options }),
    // The old order stays until the new one is there.
    placeholderData: enabled ? keepPreviousData : undefined,
  };
};

/** The current user's liked boats, as the hearts show them; no guest has any. */
export const useLikedBoats = (options?: Parameters<typeof boatQueryOptions.likedList>[1]) => {
  const changes = useLikeChanges();
  const select = useCallback(
    (list: LikedBoatsResult) => changes.reduce(withLikeChange, list),
    [changes],
  );
  return useQuery({ ...useLikedBoatsOptions(options), select });
};

/** Redraws a heart for its own boat only: a list has many. */
export const useIsLiked = (boat: LikeableBoat): boolean => {
  const hasAccount = useHasAccount();
  const lastChange = useLikeChanges(boat).at(-1);
  const { data: isInList = false } = useQuery({
    ...useLikedBoatsOptions(),
    select: ({ boats }) => boats.some((one) => isSameBoat(one, boat)),
  });
  return hasAccount && (lastChange?.isLiked ?? isInList);
};

/** Fetches the liked boats ahead, once user and financing rate are known. */
export const usePrefetchLikedBoats = (): void => {
  const queryClient = useQueryClient();
  const hasAccount = useHasAccount();
  const sort = useAppSelector(({ app }) => app.likedBoatsSort);
  const rate = useAppSelector(({ app }) => app.corvexData.rate);
  const length = useAppSelector(({ settings }) => settings.settings.length);
  const isReady = hasAccount && rate !== null;

  useEffect(() => {
    if (isReady) void queryClient.prefetchQuery(boatQueryOptions.likedList(sort));
  }, [queryClient, isReady, sort]);

  // Cached lists hold payments and lengths for the old rate and unit: refetch when either changes.
  useEffect(
    () => () => void queryClient.invalidateQueries({ queryKey: boatKeys.liked }),
    [queryClient, rate, length],
  );
};

const showLikedBoats = () => navigateToMyBoats(MY_BOATS_TABS.Liked);

/** The first of the user's liked boats, and the way to all of them. */
export const useBoatsYouLiked = () => {
  const { data } = useLikedBoats();
  const boatsYouLiked = useMemo(() => (data?.boats ?? []).slice(0, MAX_BOATS), [data]);
  return { boatsYouLiked, onViewMoreLikedBoats: showLikedBoats };
};
