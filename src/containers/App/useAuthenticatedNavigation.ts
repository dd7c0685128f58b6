/*
 * Resets navigation to the home tab once for each sign-in, then follows a push that was waiting.
 */
import { useEffect, useRef } from 'react';

import {
  createTabNavigationState,
  navigationRef,
  resetNavigationState,
  TAB_NAMES,
} from '@/navigation';
import { useAppSelector } from '@/store/hooks';
import { followWaitingPush } from '@/utils/marketing';

/** The first navigation after each sign-in or restored session, a guest's too. */
export const useAuthenticatedNavigation = (): void => {
  const isSignedIn = useAppSelector(({ auth }) => auth.isLoggedIn || auth.shouldRedirect);
  const isHandled = useRef(false);

  useEffect(() => {
    // Signing out rearms the hook for the next sign-in.
    if (!isSignedIn) isHandled.current = false;
    if (!isSignedIn || isHandled.current) return undefined;

    const attempt = () => {
      if (isHandled.current || !navigationRef.isReady()) return;
      // Set before the reset, which can itself emit 'state' and call `attempt` again.
      isHandled.current = true;
      resetNavigationState({ routes: [createTabNavigationState(TAB_NAMES.HOME)] });
      followWaitingPush();
    };
    const stop = navigationRef.addListener('state', attempt);
    // Covers a navigator that is ready already; the listener covers one that is not.
    attempt();
    return stop;
  }, [isSignedIn]);
};
