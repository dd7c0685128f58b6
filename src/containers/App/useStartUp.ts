import { useEffect } from 'react';

import { getCorvexRate, restoreCorvexRate, updateTracking } from '@/shared/slices/app';
import { useAppDispatch } from '@/store/hooks';

import { handleOrientationLock, handleSetupFirebase, handleTimer } from './appUtilities';

/** What the app does once when it appears, beside restoring its user. */
export const useStartUp = (): void => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    dispatch(restoreCorvexRate()).then(() => dispatch(getCorvexRate()));
    void handleSetupFirebase();
    void handleOrientationLock();
    const timer = handleTimer((counter) => void dispatch(updateTracking(counter)));
    return () => clearTimeout(timer);
  }, [dispatch]);
};
