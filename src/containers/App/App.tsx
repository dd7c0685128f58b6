/*
 * Puts the running app together: the hooks that work as long as it is mounted, the start-up
 * component, the navigator and the notices. isInitialized starts false and turns true when
 * AppInitializer reports its end; the guest data migration and the permissions hook receive it and
 * can tell before from after. ShouldUpdate chooses between the pages and the update splash, while
 * AppInitializer and OfflineModal stand outside that choice.
 */
import { createStaticNavigation } from '@react-navigation/native';
import { memo, useCallback, useState } from 'react';

import { navigationRef } from '@/navigation';
import { usePrefetchLikedBoats } from '@/queries/boats';
import { usePollConversations } from '@/queries/inbox';
import { useNavigationTracking } from '@/utils/analytics';

import { handleOpenUrl } from './links/followLink';
import { useAuthenticatedNavigation } from './links/useAuthenticatedNavigation';
import { useLinks } from './links/useLinks';
import { FeedbackModal } from './notices/FeedbackModal';
import { OfflineModal } from './notices/OfflineModal';
import { ShouldUpdate } from './notices/useShouldUpdate';
import { UpdateNeededSplash } from './notices/UpdateNeededSplash';

import { AppInitializer } from './AppInitializer';
import { RootStack } from './RootStack';
import { useAccountServices } from './useAccountServices';
import { useAppState } from './useAppState';
import { useDeviceState } from './useDeviceState';
import { useGoBackOnBackKey } from './useGoBackOnBackKey';
import { useGuestDataMigration } from './useGuestDataMigration';
import { usePerformanceTracker } from './usePerformanceTracker';
import { usePermissions } from './permissions';
import { usePrefetchUser, usePrefetchUserProfile } from './usePrefetchUser';
import { useStartUp } from './useStartUp';

/**
 * Created once, at module level: a component made during a render would be a new type each time,
 * and React would mount the whole navigator again.
 */
const Navigation = createStaticNavigation(RootStack);

/** Drawn anew by navigation only, not by every step of the start. */
const Pages = memo(function Pages() {
  const { handleOnReady, handleNavigationStateChange } = useNavigationTracking();

  return (
    <Navigation
      ref={navigationRef}
      documentTitle={{ enabled: false }}
      onReady={handleOnReady}
      onStateChange={handleNavigationStateChange}
    />
  );
});

export const App = () => {
  const [isInitialized, setIsInitialized] = useState(false);

  useDeviceState();
  useStartUp();
  useAccountServices(handleOpenUrl);
  useLinks();
  useAuthenticatedNavigation();
  useGoBackOnBackKey();
  usePrefetchLikedBoats();
  usePrefetchUser();
  usePrefetchUserProfile();
  usePollConversations();
  usePerformanceTracker();
  useGuestDataMigration(isInitialized);
  // usePermissions runs first, as the argument, and its result goes straight into useAppState.
  useAppState(usePermissions(isInitialized));

  // The callback given to AppInitializer must keep its identity, because the start-up effect there
  // depends on it; a new function on each render would run the whole sequence again.
  return (
    <>
      <AppInitializer onAppInitializedEnded={useCallback(() => setIsInitialized(true), [])} />
      <ShouldUpdate>
        {(shouldUpdate) =>
          shouldUpdate ? (
            <UpdateNeededSplash />
          ) : (
            <>
              <Pages />
              <FeedbackModal />
            </>
          )
        }
      </ShouldUpdate>
      <OfflineModal />
    </>
  );
};
