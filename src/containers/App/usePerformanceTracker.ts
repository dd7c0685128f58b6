/*
 * Starts a trace when the navigation state changes and a single listing is the current route, and
 * clears the traces when the app leaves the foreground.
 */
import { useEffect } from 'react';

import { getCurrentRoute, navigationRef, SCREENS } from '@/navigation';
import { appState } from '@/platform/appState';
import { loggers } from '@/utils/logging';
import { PerformanceMetricsTracker } from '@/utils/PerformanceMetricsTracker';

const tracker = PerformanceMetricsTracker.getInstance();

/** Measures how long a listing takes to show, unless the user leaves the app meanwhile. */
export const usePerformanceTracker = (): void => {
  useEffect(() => {
    let previous = appState.current();
    return appState.onChange((state) => {
      // Leaving by 'inactive' or 'background' clears; the way back from 'background' through
      // 'inactive' to 'active' does not.
      if (previous !== 'background' && state !== 'active') void tracker.clearTraces();
      previous = state;
    });
  }, []);

  useEffect(
    () =>
      navigationRef.addListener('state', () => {
        if (getCurrentRoute()?.name !== SCREENS.SINGLE_LISTING) return;
        tracker
          .startTrace(SCREENS.SINGLE_LISTING)
          .catch((error: unknown) => loggers.firebase.warn('Error starting a trace', error));
      }),
    [],
  );
};
