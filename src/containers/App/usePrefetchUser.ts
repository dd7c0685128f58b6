/*
 * Loads the user or the profile into the query cache ahead of its use. Both exported hooks share
 * one effect, which fetches only for an account and runs again when the provider changes.
 */
import { useQueryClient, type QueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { userQueryOptions } from '@/queries/user';
import { useAppSelector, useHasAccount } from '@/store/hooks';

const usePrefetchForAccount = (prefetch: (queryClient: QueryClient) => Promise<void>): void => {
  const queryClient = useQueryClient();
  const hasAccount = useHasAccount();
  const provider = useAppSelector(({ auth }) => auth.provider);

  useEffect(() => {
    if (hasAccount) void prefetch(queryClient);
  }, [prefetch, queryClient, hasAccount, provider]);
};

/**
 * Stands outside the hooks because a function made in each render would restart the effect each
 * time.
 */
const prefetchUser = (queryClient: QueryClient) =>
  queryClient.prefetchQuery(userQueryOptions.user());
const prefetchProfile = (queryClient: QueryClient) =>
  queryClient.prefetchQuery(userQueryOptions.profile());

export const usePrefetchUser = () => usePrefetchForAccount(prefetchUser);
export const usePrefetchUserProfile = () => usePrefetchForAccount(prefetchProfile);
