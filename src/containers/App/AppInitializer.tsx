import { useEffect } from 'react';

import { crashReports } from '@/platform/crashReports';
import { network } from '@/platform/network';
import { splashScreen } from '@/platform/splashScreen';
import { shouldReachEndpoint } from '@/shared/constants/providers';
import { initSettings } from '@/shared/slices/settings';
import { useAppDispatch } from '@/store/hooks';
import { getUserSession, syncDeviceIdentifiers } from '@/store/session';
import type { AppThunk } from '@/store/types';
import { describePage, DETAILED_PAGE, FIREBASE_EVENTS, logEvent } from '@/utils/analytics';
import { initIterableUser } from '@/utils/marketing';

const report = (error: unknown) => {
  crashReports.recordError(error).catch(() => {});
};

/** Restores what the device knows of its user. Always completes. */
const initialiseApp = (): AppThunk<Promise<void>> => async (dispatch, getState, http) => {
  try {
    await Promise.all([dispatch(getUserSession()), dispatch(initSettings())]);
    await initIterableUser();
    const { provider, user } = getState().auth;
    if (user.email && shouldReachEndpoint(provider)) {
      syncDeviceIdentifiers(http, user.email).catch(report);
    }
  } catch (error) {
    report(error);
  }
};

const { SPLASH_SCREEN } = DETAILED_PAGE;

const hideSplash = () => splashScreen.hide({ fade: true });

const logSplashPage = async () => {
  if (!(await splashScreen.isVisible())) return;
  const page = describePage(SPLASH_SCREEN, SPLASH_SCREEN, SPLASH_SCREEN);
  await logEvent(FIREBASE_EVENTS.PAGE_VIEW, page);
};

/** Runs the start-up sequence once; without a connection the splash screen goes at once. */
export const AppInitializer = ({
  onAppInitializedEnded,
}: {
  onAppInitializedEnded: () => void;
}) => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    logSplashPage().catch(() => {});
    dispatch(initialiseApp()).then(() => {
      onAppInitializedEnded();
      hideSplash();
    });
  }, [dispatch, onAppInitializedEnded]);

  useEffect(() => {
    const follow = (connected: boolean | null) => {
      // Null while nobody knows yet.
      if (connected === false) hideSplash();
    };
    follow(network.getState());
    return network.onChange(follow);
  }, []);

  return null;
};
