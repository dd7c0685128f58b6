import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { providerNameNormalizer } from '@/constants/providers';
import { signIn } from '@/platform/signIn';
import { updatesQueryOptions } from '@/queries/updatedSearches';
import { useAppSelector, useHasAccount } from '@/store/hooks';
import { AUTH_EVENT } from '@/store/slices/auth';
import { setUserProperty, USER_PROPERTIES } from '@/utils/analytics';
import { initializeIterable, type LinkCallback } from '@/utils/marketing';
import { unauthorizedPrompt } from '@/utils/prompts';

/** Signs out by emitting the sign-out event; `AuthProvider` does the clean-up. */
const handleAuthRevocation = async (): Promise<void> =>
  signIn.report({ event: AUTH_EVENT.SIGN_OUT });

/** Tells the services who uses the app, and the user when the sign-in has expired. */
export const useAccountServices = (onLink: LinkCallback): void => {
  const queryClient = useQueryClient();
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const provider = useAppSelector(({ auth }) => auth.provider);
  const hasExpired = useAppSelector(({ auth }) => auth.promptAuthExpiration);
  const hasAccount = useHasAccount();

  useEffect(() => {
    void setUserProperty(USER_PROPERTIES.LOGIN_TYPE, providerNameNormalizer(provider));
  }, [provider]);

  // A query, so that fetching an account's marketing token waits for the network when offline.
  useQuery({
    queryKey: ['marketing', hasAccount, isLoggedIn, provider],
    queryFn: async () => {
      await initializeIterable(onLink, hasAccount);
      void queryClient.invalidateQueries(updatesQueryOptions);
      return true;
    },
    networkMode: hasAccount ? 'online' : 'always',
    notifyOnChangeProps: [],
  });

  useEffect(() => {
    if (hasExpired) unauthorizedPrompt({ logoutUser: handleAuthRevocation });
  }, [hasExpired]);
};
