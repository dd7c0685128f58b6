import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { userQueryOptions } from '@/queries/user';
import { useAppSelector, useHasAccount } from '@/store/hooks';

/** Fetches the account and its profile ahead of the screens that show them. */
export const usePrefetchUser = (): void => {
  const queryClient = useQueryClient();
  const hasAccount = useHasAccount();
  const provider = useAppSelector(({ auth }) => auth.provider);

  useEffect(() => {
    if (!hasAccount) return;
    void queryClient.prefetchQuery(userQueryOptions.user());
    void queryClient.prefetchQuery(userQueryOptions.profile());
  }, [queryClient, hasAccount, provider]);
};
