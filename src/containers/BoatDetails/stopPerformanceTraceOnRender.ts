import { SCREENS } from '@/navigation';
import { PerformanceMetricsTracker } from '@/utils/PerformanceMetricsTracker';

/** The page has been drawn: its loading time ends once the way to it has come to rest. */
export const stopPerformanceTraceOnRender = (): void => {
  requestIdleCallback(() => {
    void PerformanceMetricsTracker.getInstance().stopTrace(SCREENS.SINGLE_LISTING);
  });
};
