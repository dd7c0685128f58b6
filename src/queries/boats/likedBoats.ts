import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { DEFAULT_SORT } from '@/shared/slices/profile/constants';
import { useAppSelector, useHasAccount } from '@/store/hooks';

import type { LikedListParams } from './keys';
import { boatQueryOptions } from './queryOptions';

/** Which liked list the user looks at, from the store. */
export const useLikeBoatParams = () => {
  const queryClient = useQueryClient();
  const likedBoatsSort = useAppSelector(({ app }) => app.likedBoatsSort);
  const rate = useAppSelector(({ app }) => String(app.corvexData.rate ?? ''));
  const length = useAppSelector(({ settings }) => settings.settings.length);
  return { queryClient, likedBoatsSort, rate, length };
};

/** The current user's liked boats; no guest has any. */
export const useLikedBoats = (
  extraKey?: Partial<LikedListParams>,
  options?: Parameters<typeof boatQueryOptions.likedList>[1],
) => {
  const { likedBoatsSort, rate, length } = useLikeBoatParams();
  const enabled = useHasAccount();
  const params = { ...extraKey, sort: likedBoatsSort || DEFAULT_SORT, rate, length };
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
