import { useEffect } from 'react';

import { reportFailure } from '@/lib/reportFailure';
import { deviceInfo } from '@/platform/deviceInfo';
import { orientation } from '@/platform/orientation';
import { useAppDispatch } from '@/store/hooks';
import { getCorvexRate, restoreCorvexRate, updateTracking } from '@/store/slices/app';
import { setUserId } from '@/utils/analytics';
import { syncAttributionWithFirebase } from '@/utils/attribution/AttributionManager';
import { loggers } from '@/utils/logging';

// The first screen does not need a fresh financing rate, so fetching it is delayed.
const RATE_DELAY_MS = 1000;
/** A visit that lasts longer than a glance. */
const LONG_VISIT_MS = 60_000;

const handleSetupFirebase = async (): Promise<void> => {
  try {
    await setUserId(deviceInfo.getUniqueId());
    await syncAttributionWithFirebase();
  } catch (error) {
    loggers.firebase.error('Error setting user id with error:', error);
    reportFailure(`Error setting user id with error: ${error}`, error);
  }
};

/** What the app does once when it appears, beside restoring its user. */
export const useStartUp = (): void => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const restored = dispatch(restoreCorvexRate());
    const refresh = setTimeout(async () => {
      await restored;
      await dispatch(getCorvexRate());
    }, RATE_DELAY_MS);
    void handleSetupFirebase();
    void orientation.lock('portrait');
    const longVisit = setTimeout(() => dispatch(updateTracking('userSession')), LONG_VISIT_MS);
    return () => {
      clearTimeout(refresh);
      clearTimeout(longVisit);
    };
  }, [dispatch]);
};
