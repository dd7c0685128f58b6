/*
 * Saves tracking and ends the visit when the app leaves the foreground, and renews attribution
 * when it returns. The former state is kept beside the listener, because the work of returning
 * belongs only to a change into 'active'.
 */
import { useEffect, type RefObject } from 'react';

import { appState } from '@/platform/appState';
import { useAppDispatch } from '@/store/hooks';
import { getLocationPermission, persistTrackingToStorage } from '@/store/slices/app';
import {
  clearSessionAttribution,
  endVisit,
  syncAttributionWithFirebase,
} from '@/utils/attribution/AttributionManager';

/** What happens when the app leaves the foreground and when it comes back. */
export const useAppState = (hasAskedForPermissions: RefObject<boolean>): void => {
  const dispatch = useAppDispatch();

  useEffect(() => {
    let previous = appState.current();
    return appState.onChange((state) => {
      // This branch ignores `previous`: going from 'active' through 'inactive' to 'background'
      // runs it twice.
      if (state !== 'active') {
        void dispatch(persistTrackingToStorage());
        endVisit();
      } else if (previous !== 'active') {
        clearSessionAttribution();
        void syncAttributionWithFirebase();
        if (hasAskedForPermissions.current) void dispatch(getLocationPermission());
      }
      previous = state;
    });
  }, [dispatch, hasAskedForPermissions]);
};
