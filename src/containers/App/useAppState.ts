import { useEffect, type RefObject } from 'react';

import { appState } from '@/platform/appState';
import { getLocationPermission, persistTrackingToStorage } from '@/shared/slices/app';
import { useAppDispatch } from '@/store/hooks';

/** What happens when the app leaves the foreground and when it comes back. */
export const useAppState = (hasAskedForPermissions: RefObject<boolean>): void => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    let previous = appState.current();
    return appState.onChange((state) => {
      if (state !== 'active') void dispatch(persistTrackingToStorage());
      else if (previous !== 'active' && hasAskedForPermissions.current) {
        void dispatch(getLocationPermission());
      }
      previous = state;
    });
  }, [dispatch, hasAskedForPermissions]);
};
