/*
 * Requests the permission for push notifications and puts the answer in the store. A refusal and
 * an error both end with initialized true, so readers of the state can tell them from a question
 * not yet answered.
 */
import { crashReports } from '@/platform/crashReports';
import { keyValueStore } from '@/platform/keyValueStore';
import { notifications } from '@/platform/notifications';
import { STORAGE_KEY_PREFIX } from '@/shared/constants/storage';
import { setNotificationsPermission } from '@/shared/slices/app';
import type { AppThunk } from '@/store/types';

export const PUSH_PERMISSION_KEY = `${STORAGE_KEY_PREFIX}pushPermissionRequest`;

/** Asks for notifications and remembers a refusal. Never fails. */
export const askForPermissionAlert = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const enabled = (await notifications.requestPermission()) === 'granted';
    dispatch(setNotificationsPermission({ enabled, initialized: true }));
    // Only a refusal touches the storage, so a storage error cannot turn a grant into false in the
    // catch below.
    if (!enabled && !(await keyValueStore.getItem(PUSH_PERMISSION_KEY))) {
      await keyValueStore.setItem(PUSH_PERMISSION_KEY, 'true');
    }
  } catch (error) {
    crashReports
      .recordError(new Error(`Error requesting push notifications${error}`))
      .catch(() => {});
    dispatch(setNotificationsPermission({ enabled: false, initialized: true }));
  }
};
