/*
 * Settles tracking, push notifications and location in turn, so a question starts only when the
 * one before has ended or run out of time. A step that fails is logged and the chain goes on. Only
 * the push and location steps pass through waited; tracking is awaited for as long as it takes.
 */
import { getCurrentRoute } from '@/navigation';
import { getLocationPermission, setTrackingPermission } from '@/shared/slices/app';
import type { AppThunk } from '@/store/types';
import { mapRouteToPageName } from '@/utils/analytics';
import { loggers } from '@/utils/logging';

import { askForPermissionAlert } from './askForPermissionAlert';
import { resolveAttPermissionOnColdStart } from './resolveAttPermissionOnColdStart';

const TIME_LIMIT_MS = 15_000;

/** Waits for a step until its time is up; the request itself may still complete later. */
const waited = async (label: string, step: Promise<void>): Promise<void> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeLimit = new Promise<void>((resolve) => {
    timer = setTimeout(() => {
      // The time limit resolves instead of rejecting, so running out of time is a warning and not
      // an error.
      loggers.utils.warn(`[Permissions] ${label} timed out after ${TIME_LIMIT_MS}ms`);
      resolve();
    }, TIME_LIMIT_MS);
  });
  try {
    await Promise.race([step, timeLimit]);
  } catch (error) {
    loggers.utils.error(`[Permissions] ${label} error:`, error);
  } finally {
    // Without this, a step that ended early would still be logged as timed out 15 seconds after it
    // began.
    clearTimeout(timer);
  }
};

const settleTracking = (): AppThunk<Promise<void>> => async (dispatch) => {
  const setPermission = (isGranted: boolean) => void dispatch(setTrackingPermission(isGranted));
  try {
    const route = getCurrentRoute();
    const page = route && mapRouteToPageName(route.name);
    await resolveAttPermissionOnColdStart(setPermission, { detailed_page_name: page });
  } catch (error) {
    loggers.utils.error('[Permissions] Tracking permission error:', error);
    // A failed attempt counts as a refusal, so the state gets an answer either way.
    setPermission(false);
  }
};

/** Asks for one permission after the other, so that no dialog covers another. */
export const askForPermissions = (): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(settleTracking());
  await waited('Push notification permission', dispatch(askForPermissionAlert()));
  await waited('Location permission', dispatch(getLocationPermission()));
};
