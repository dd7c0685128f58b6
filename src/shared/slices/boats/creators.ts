/*
 * Builds plain actions for the recent boats and the popup. The boats reducer derives its action
 * union from the return types, so a creator exported here joins that union by itself. Payloads go
 * under `data` and failures under `errors`, the keys its handlers destructure.
 */
import type { RecentBoat } from '@/utils/boats/types';

import { HOME_ACTION_TYPES as TYPES } from './constants';
import type { PopupMessage } from './types';

export const recentBoatsRequest = () => ({ type: TYPES.RECENT_BOATS_REQUEST });
export const recentBoatsSuccess = (data: RecentBoat[]) => ({
  type: TYPES.RECENT_BOATS_SUCCESS,
  data,
});
export const recentBoatsFailure = (errors: unknown) => ({
  type: TYPES.RECENT_BOATS_FAILURE,
  errors,
});

export const validateRecentBoatsRequest = () => ({ type: TYPES.VALIDATE_RECENT_BOATS_REQUEST });
export const validateRecentBoatsSuccess = (data: RecentBoat[]) => ({
  type: TYPES.VALIDATE_RECENT_BOATS_SUCCESS,
  data,
});
export const validateRecentBoatsFailure = (errors: unknown) => ({
  type: TYPES.VALIDATE_RECENT_BOATS_FAILURE,
  errors,
});

export const setPopup = (data: PopupMessage) => ({ type: TYPES.SET_POPUP_MESSAGE, data });
