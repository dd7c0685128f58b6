import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';
import { shallowEqual } from 'react-redux';

import { navigate, SCREENS, TAB_NAMES } from '@/navigation';
import { MY_BOATS_TABS } from '@/shared/constants/texts';
import { useAppSelector, useHasAccount } from '@/store/hooks';
import type { RootState } from '@/store/types';
import { MAX_BOATS } from '@/utils/boats/cards';

import { boatQueryOptions, type LikedListParams } from './boatQueries';

/** Which liked list the user looks at. */
export const selectLikedList = ({ app, settings }: RootState) => ({
  likedBoatsSort: app.likedBoatsSort,
  rate: String(app.corvexData.rate ?? ''),
  length: settings.settings.length,
});

export const useLikeBoatParams = () => ({
  queryClient: useQueryClient(),
  ...useAppSelector(selectLikedList, shallowEqual),
});

/** The current user's liked boats; no guest has any. */
export const useLikedBoats = (
  extraKey?: Partial<LikedListParams>,
  options?: Parameters<typeof boatQueryOptions.likedList>[1],
) => {
  const { likedBoatsSort, rate, length } = useLikeBoatParams();
  const enabled = useHasAccount();
  const params = { ...extraKey, sort: likedBoatsSort, rate, length };
  return useQuery(boatQueryOptions.likedList(params, { enabled, ...options }));
};

/** Fetches the liked boats ahead, once user and financing rate are known. */
export const usePrefetchLikedBoats = (): void => {
  const { queryClient, likedBoatsSort, rate, length } = useLikeBoatParams();
  const hasAccount = useHasAccount();
  const hasRate = useAppSelector(({ app }) => Boolean(app.corvexData.lastUpdated)) && rate !== '';
  const isReady = hasAccount && hasRate;

  useEffect(() => {
    if (!isReady) return;
    void queryClient.prefetchQuery(
      boatQueryOptions.likedList({ sort: likedBoatsSort, rate, length }),
    );
  }, [queryClient, isReady, likedBoatsSort, rate, length]);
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
