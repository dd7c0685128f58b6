import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState, type PropsWithChildren } from 'react';

import { OAUTH_PATHS } from '@/constants/providers';
import { links } from '@/platform/links';
import { signIn } from '@/platform/signIn';
import { useAppDispatch, useHasAccount } from '@/store/hooks';
import { AuthContext } from '@/store/session';

import { authOperations } from './authOperations';
import { handleAuthEvent } from './handleAuthEvent';
import { PendingActions } from './PendingActions';
import { signInServiceConfig } from './signInServiceConfig';

/** Where the app meets the sign-in service. It stands inside the store and the query cache. */
export const AuthProvider = ({ children }: PropsWithChildren) => {
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();
  const hasAccount = useHasAccount();

  // Before the children are drawn: they may call the service at once.
  useState(() => signIn.configure(signInServiceConfig));
  useEffect(
    () => signIn.on((event) => void dispatch(handleAuthEvent(event, queryClient))),
    [dispatch, queryClient],
  );
  useEffect(() => {
    const resume = async () => {
      const link = await links.getLaunchLink();
      if (link?.startsWith(OAUTH_PATHS.LOGIN)) await signIn.resumeFederatedSignIn(link);
    };
    // After a failure the user is where the app starts, and can sign in again.
    resume().catch(() => {});
  }, []);

  return (
    <AuthContext.Provider value={authOperations}>
      {hasAccount && <PendingActions />}
      {children}
    </AuthContext.Provider>
  );
};
