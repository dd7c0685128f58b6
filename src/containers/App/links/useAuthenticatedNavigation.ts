/*
 * Starts the first navigation once somebody is signed in and the navigator is ready. A waiting
 * link also holds it back until the configuration has loaded. When the session expires, a recently
 * followed link is stored first, so that the next sign-in finds it.
 */
import { useEffect, useRef } from 'react';

import { navigationRef } from '@/navigation';
import { store } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { useRemoteConfigContext } from '@/utils/remoteConfig';

import { followPendingLink, keepLinkForSignIn } from './followLink';

const getPendingLink = () => store.getState().auth.pendingDeepLinkUrl;

/** The first navigation after each sign-in or restored session, a guest's too. */
export const useAuthenticatedNavigation = (): void => {
  const isLoggedIn = useAppSelector(({ auth }) => auth.isLoggedIn);
  const hasExpired = useAppSelector(({ auth }) => auth.promptAuthExpiration);
  const hasLink = useAppSelector(({ auth }) => auth.pendingDeepLinkUrl !== null);
  const { configLoaded } = useRemoteConfigContext();
  const isHandled = useRef(false);
  // What a link leads to may depend on the configuration; Home does not.
  const mayNavigate = isLoggedIn && (configLoaded || !hasLink);

  useEffect(() => {
    if (hasExpired) keepLinkForSignIn();
  }, [hasExpired]);

  useEffect(() => {
    if (!isLoggedIn) isHandled.current = false;
    if (!mayNavigate) return undefined;

    const attempt = () => {
      if (!navigationRef.isReady() || (isHandled.current && !getPendingLink())) return;
      // Set before navigating, because the navigation changes the state and may call attempt
      // again.
      isHandled.current = true;
      void followPendingLink();
    };
    // Retries at each state change, in case the navigator was not ready for the direct attempt
    // below.
    const stop = navigationRef.addListener('state', attempt);
    attempt();
    return stop;
  }, [isLoggedIn, mayNavigate, hasLink]);
};
