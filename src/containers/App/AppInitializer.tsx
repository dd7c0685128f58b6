/*
 * Runs the start-up work and takes the splash screen away when it is over. initialiseApp restores
 * session and settings together, then sets up the marketing user, then sends the device
 * identifiers if the user qualifies. The component draws nothing: one effect drives this sequence,
 * the other watches the network, and either may hide the splash.
 */
import { useQueryClient, type QueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { shouldReachEndpoint } from '@/constants/providers';
import { crashReports } from '@/platform/crashReports';
import { network } from '@/platform/network';
import { splashScreen } from '@/platform/splashScreen';
import { prefetchHome } from '@/queries/home';
import { useAppDispatch } from '@/store/hooks';
import { getUserSession, syncDeviceIdentifiers } from '@/store/session';
import { initSettings } from '@/store/slices/settings';
import type { AppThunk } from '@/store/types';
import { describePage, DETAILED_PAGE, FIREBASE_EVENTS, logEvent } from '@/utils/analytics';
import { initIterableUser } from '@/utils/marketing';

/**
 * Swallows a failure of the reporting itself, which would otherwise surface as an unhandled
 * rejection.
 */
const report = (error: unknown) => {
  crashReports.recordError(error).catch(() => {});
};

/** Restores what the device knows of its user. Always completes. */
const initialiseApp =
  (queryClient: QueryClient): AppThunk<Promise<void>> =>
  async (dispatch, getState, http) => {
    // Handed over as a callback so that the home page can be fetched before the session is
    // renewed; its result is not awaited.
    const prepareHome = () => void dispatch(prefetchHome(queryClient));
    try {
      await Promise.all([dispatch(getUserSession(prepareHome)), dispatch(initSettings())]);
      await initIterableUser();
      // Read only now, because the session restored above may have changed the user.
      const { provider, user } = getState().auth;
      if (user.email && shouldReachEndpoint(provider)) {
        // Not awaited, so a slow request does not hold the splash. The surrounding try therefore
        // cannot catch its failure, and it needs a catch of its own.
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
  const queryClient = useQueryClient();

  useEffect(() => {
    logSplashPage().catch(() => {});
    dispatch(initialiseApp(queryClient)).then(() => {
      onAppInitializedEnded();
      hideSplash();
    });
  }, [dispatch, queryClient, onAppInitializedEnded]);

  useEffect(() => {
    const follow = (connected: boolean | null) => {
      // `connected` is null while the network state is still unknown.
      if (connected === false) hideSplash();
    };
    // onChange tells of later changes, so this call covers a device that is already offline when
    // the app starts.
    follow(network.getState());
    return network.onChange(follow);
  }, []);

  return null;
};
