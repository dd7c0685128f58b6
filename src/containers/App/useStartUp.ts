import { useEffect } from 'react';

import { getCorvexRate, restoreCorvexRate, updateTracking } from '@/shared/slices/app';
import { useAppDispatch } from '@/store/hooks';

import { handleOrientationLock, handleSetupFirebase, handleTimer } from './appUtilities';

// What no first screen shows is fetched after it.
const RATE_DELAY_MS = 1000;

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
    void handleOrientationLock();
    const timer = handleTimer((counter) => void dispatch(updateTracking(counter)));
    return () => {
      clearTimeout(refresh);
      clearTimeout(timer);
    };
  }, [dispatch]);
};
