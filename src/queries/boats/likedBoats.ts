import { keepPreviousData, useQuery, useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useMemo } from 'react';

import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { MY_BOATS_TABS } from '@/shared/constants/texts';
import { useAppSelector, useHasAccount } from '@/store/hooks';
import { MAX_BOATS } from '@/utils/boats/cards';

import { boatKeys, boatQueryOptions, type LikedBoatsResult } from './boatQueries';
import { isSameBoat, useLikeChanges, withLikeChange, type LikeableBoat } from './likeMutations';

type ListOptions = Parameters<typeof boatQueryOptions.likedList>[1];

const useLikedList = <Data>(select: (list: LikedBoatsResult) => Data, options?: ListOptions) => {
  const sort = useAppSelector(({ app }) => app.likedBoatsSort);
  const enabled = useHasAccount();
  return useQuery({
    ...boatQueryOptions.likedList(sort, { enabled, ...options }),
    select,
    // The old order stays until the new one is there.
    placeholderData: enabled ? keepPreviousData : undefined,
  });
};

/** The current user's liked boats, as the hearts show them; no guest has any. */
export const useLikedBoats = (options?: ListOptions) => {
  const changes = useLikeChanges();
  const select = useCallback(
    (list: LikedBoatsResult) => changes.reduce(withLikeChange, list),
    [changes],
  );
  return useLikedList(select, options);
};

/** Whether the heart of a boat is filled: a pressed one shows it before the server agrees. */
export const useIsLiked = ({ id }: LikeableBoat): boolean => {
  const hasAccount = useHasAccount();
  const lastChange = useLikeChanges(id).at(-1);
  const isInList = useCallback(
    ({ boats }: LikedBoatsResult) => boats.some((one) => isSameBoat(one, { id })),
    [id],
  );
  const { data = false } = useLikedList(isInList);
  return hasAccount && (lastChange?.isLiked ?? data);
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

  // The lists that are there tell payments and lengths by the former rate and unit.
  useEffect(
    () => () => void queryClient.invalidateQueries({ queryKey: boatKeys.liked }),
    [queryClient, rate, length],
  );
};

const showLikedBoats = () =>
  navigate(SCREENS.MAIN_TABS, {
    screen: TAB_NAMES.PROFILE,
    params: { screen: SCREENS.PROFILE, params: { section: MY_BOATS_TABS.Liked } },
  });

/** The first of the user's liked boats, and the way to all of them. */
export const useBoatsYouLiked = () => {
  const { data } = useLikedBoats();
  const boatsYouLiked = useMemo(() => (data?.boats ?? []).slice(0, MAX_BOATS), [data]);
  return { boatsYouLiked, onViewMoreLikedBoats: showLikedBoats };
};
