import { createStaticNavigation } from '@react-navigation/native';

import { ShouldUpdate, UpdateNeededSplash } from '@/containers/ForcedUpdate';
import { OfflineModal } from '@/containers/OfflineModal';
import { navigationRef } from '@/navigation';
import { usePrefetchLikedBoats } from '@/queries/boats';
import { useNavigationTracking } from '@/utils/analytics';

import { RootStack } from './RootStack';
import { useDeviceState } from './useDeviceState';
import { usePerformanceTracker } from './usePerformanceTracker';
import { usePrefetchUser } from './usePrefetchUser';

const Navigation = createStaticNavigation(RootStack);

export const App = () => {
  const { handleOnReady, handleNavigationStateChange } = useNavigationTracking();

  useDeviceState();
  usePrefetchLikedBoats();
  usePrefetchUser();
  usePerformanceTracker();

  return (
    <>
      <ShouldUpdate>
        {(shouldUpdate) =>
          shouldUpdate ? (
            <UpdateNeededSplash />
          ) : (
            <Navigation
              ref={navigationRef}
              documentTitle={{ enabled: false }}
              onReady={handleOnReady}
              onStateChange={handleNavigationStateChange}
            />
          )
        }
      </ShouldUpdate>
      <OfflineModal />
    </>
  );
};
