/*
 * Starts the permission questions once the app is initialized and puts the push and tracking
 * answers into the app slice. usePermissions schedules askForPermissions, which runs the three
 * steps in order and waits at most 15 seconds for each of the last two. Failed steps are logged or
 * reported rather than passed on, so the chain reaches its end and the hook's ref can turn true.
 */
import { useEffect, useRef } from 'react';

import { STORAGE_KEY_PREFIX } from '@/constants/storage';
import { reportFailure } from '@/lib/reportFailure';
import { getCurrentRoute } from '@/navigation';
import { keyValueStore } from '@/platform/keyValueStore';
import { notifications } from '@/platform/notifications';
import { useAppDispatch } from '@/store/hooks';
import {
  getLocationPermission,
  setNotificationsPermission,
  setTrackingPermission,
} from '@/store/slices/app';
import type { AppThunk } from '@/store/types';
import { mapRouteToPageName } from '@/utils/analytics';
import { loggers } from '@/utils/logging';

import { resolveAttPermissionOnColdStart } from './resolveAttPermissionOnColdStart';

export const PUSH_PERMISSION_KEY = `${STORAGE_KEY_PREFIX}pushPermissionRequest`;

/** Asks for notifications and remembers a refusal. Never fails. */
const askForPermissionAlert = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const enabled = (await notifications.requestPermission()) === 'granted';
    dispatch(setNotificationsPermission({ enabled, initialized: true }));
    // Only a refusal leaves a mark, and it is written only if none is stored yet.
    if (!enabled && !(await keyValueStore.getItem(PUSH_PERMISSION_KEY))) {
      await keyValueStore.setItem(PUSH_PERMISSION_KEY, 'true');
    }
  } catch (error) {
    reportFailure(`Error requesting push notifications${error}`, error);
    // Storage is used only after a refusal, so a storage error that lands here repeats the same
    // answer and cannot undo a grant.
    dispatch(setNotificationsPermission({ enabled: false, initialized: true }));
  }
};

const TIME_LIMIT_MS = 15_000;

/** Waits for a step until its time is up; the request itself may still complete later. */
const waited = async (label: string, step: Promise<void>): Promise<void> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeLimit = new Promise<void>((resolve) => {
    timer = setTimeout(() => {
      loggers.utils.warn(`[Permissions] ${label} timed out after ${TIME_LIMIT_MS}ms`);
      resolve();
    }, TIME_LIMIT_MS);
  });
  try {
    // The race does not cancel the step. If the user answers after 20 seconds, the answer is still
    // dispatched, but the next question has been going since second 15. A rejection that comes
    // late is still handled by the race and stays silent.
    await Promise.race([step, timeLimit]);
  } catch (error) {
    loggers.utils.error(`[Permissions] ${label} error:`, error);
  } finally {
    clearTimeout(timer);
  }
};

const settleTracking = (): AppThunk<Promise<void>> => async (dispatch) => {
  const setPermission = (isGranted: boolean) => void dispatch(setTrackingPermission(isGranted));
  try {
    const route = getCurrentRoute();
    // Without a current route the page stays undefined, and the prompt goes ahead all the same.
    const page = route && mapRouteToPageName(route.name);
    await resolveAttPermissionOnColdStart(setPermission, { detailed_page_name: page });
  } catch (error) {
    loggers.utils.error('[Permissions] Tracking permission error:', error);
    setPermission(false);
  }
};

/** Asks for one permission after the other, so that no dialog covers another. */
export const askForPermissions = (): AppThunk<Promise<void>> => async (dispatch) => {
  await dispatch(settleTracking());
  await waited('Push notification permission', dispatch(askForPermissionAlert()));
  await waited('Location permission', dispatch(getLocationPermission()));
};

/** Asks for the permissions once the app has started; the answer tells whether that has ended. */
export const usePermissions = (isInitialized: boolean) => {
  const dispatch = useAppDispatch();
  const isStarted = useRef(false);
  // Setting a ref does not render again, so a reader has to look at current when it needs the
  // answer.
  const isEnded = useRef(false);

  useEffect(() => {
    if (!isInitialized || isStarted.current) return undefined;
    const timer = setTimeout(async () => {
      // Marked when the timer fires and not when it is set: if the effect is cleaned up before
      // that, its next run can still start the chain. From here on a cleanup no longer stops it,
      // and a later run of the effect returns early.
      isStarted.current = true;
      await dispatch(askForPermissions());
      isEnded.current = true;
    });
    return () => clearTimeout(timer);
  }, [dispatch, isInitialized]);

  return isEnded;
};
