import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState, type PropsWithChildren } from 'react';

import { signIn } from '@/platform/signIn';
import { AuthContext } from '@/store/session';
import { useAppDispatch } from '@/store/hooks';

import { authOperations } from './authOperations';
import { configureSignInService } from './configureSignInService';
import { handleAuthEvent } from './handleAuthEvent';
import { signInServiceConfig } from './signInServiceConfig';
import { useOnUserSignIn } from './useOnUserSignIn';

/** Where the app meets the sign-in service. It stands inside the store and the query cache. */
export const AuthProvider = ({ children }: PropsWithChildren) => {
  const dispatch = useAppDispatch();
  const queryClient = useQueryClient();

  // Before the children are drawn: they may call the service at once.
  useState(() => configureSignInService(signInServiceConfig));
  useOnUserSignIn();
  useEffect(
    () => signIn.on((event) => void dispatch(handleAuthEvent(event, queryClient))),
    [dispatch, queryClient],
  );

  return <AuthContext.Provider value={authOperations}>{children}</AuthContext.Provider>;
};
