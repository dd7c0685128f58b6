/*
 * Builds the plain action objects that the app reducer turns into state and that the thunks beside
 * it dispatch. The type strings come from one table, whose keys are also the names of the
 * reducer's handlers, so a renamed type has to change in both places. Values mostly travel under
 * `data`, but a few builders put them at the top level as `permission`, `condition` or `errors`,
 * and the reducer destructures exactly those names. The reducer takes its action union from this
 * module's type, so every exported builder counts towards it.
 */
import type { PermissionFailure } from '@/constants/permissions';
import type { RecentBoat } from '@/utils/boats/types';

import { actionTypes } from '../slice';
import type {
  Coordinates,
  CorvexRate,
  Dimensions,
  OnboardingAnswers,
  PendingUserAction,
  PermissionState,
  TrackingCounter,
} from './types';

/** The sign-out types are those of the auth slice: one dispatch reaches both. */
export const APP_ACTION_TYPES = actionTypes(
  'SET_DIMENSIONS',
  'KEYBOARD_SHOWING',
  'LOGIN_HAS_ANIMATED',
  'LOGOUT_USER_REQUEST',
  'LOGOUT_USER_SUCCESS',
  'LOGOUT_USER_FAILURE',
  'SET_LIKED_BOATS_SORT',
  'SAVE_RECENT_BOAT_REQUEST',
  'SAVE_RECENT_BOAT_SUCCESS',
  'SAVE_RECENT_BOAT_FAILURE',
  'GET_LOCATION_PERMISSION_REQUEST',
  'GET_LOCATION_PERMISSION_SUCCESS',
  'GET_LOCATION_PERMISSION_FAILURE',
  'SET_TRACKING_PERMISSION',
  'PROMPT_GUEST_SIGNUP',
  'UPDATE_TRACKING_REQUEST',
  'UPDATE_TRACKING_SUCCESS',
  'UPDATE_TRACKING_FAILURE',
  'RESET_TRACKING',
  'SET_HAS_SHOWN_MODAL',
  'SET_NOTIFICATIONS_PERMISSION',
  'SET_CORVEX_RATE_SUCCESS',
  'SET_CORVEX_RATE_FAILURE',
  'SET_USER_PENDING_ACTIONS',
  'CLEAR_USER_PENDING_ACTIONS',
  'SET_ONBOARDING_VALUES',
);
const TYPES = APP_ACTION_TYPES;

export const setDimensions = (dimensions: Dimensions) => ({
  type: TYPES.SET_DIMENSIONS,
  data: { dimensions },
});
export const onKeyboardShowing = (bool: boolean) => ({
  type: TYPES.KEYBOARD_SHOWING,
  data: { bool },
});
export const promptGuestSignup = (shouldPrompt: boolean) => ({
  type: TYPES.PROMPT_GUEST_SIGNUP,
  data: { shouldPrompt },
});
export const setHasAnimated = () => ({ type: TYPES.LOGIN_HAS_ANIMATED });
/**
 * Without a sort the reducer falls back to `SORT_VALUES.SAVED_DESC`, so a call with no argument
 * resets the order.
 */
export const setLikedBoatsSort = (sort?: string) => ({
  type: TYPES.SET_LIKED_BOATS_SORT,
  data: { sort },
});
/**
 * The payload may hold a single answer: the reducer merges it over the stored ones and the rest
 * stay.
 */
export const setOnboardingValues = (payload: Partial<OnboardingAnswers>) => ({
  type: TYPES.SET_ONBOARDING_VALUES,
  data: { payload },
});

/**
 * Here `type` names the slot to fill, not the action. A pending like and a pending search can wait
 * side by side, while a second one of the same type replaces the first and a null payload empties
 * the slot.
 */
export const setUserPendingActions = ({ type, payload }: PendingUserAction) => ({
  type: TYPES.SET_USER_PENDING_ACTIONS,
  data: { type, payload },
});
export const clearUserPendingActions = () => ({ type: TYPES.CLEAR_USER_PENDING_ACTIONS });

export const setTrackingPermission = (permission: boolean) => ({
  type: TYPES.SET_TRACKING_PERMISSION,
  permission,
});
export const setNotificationsPermission = ({ enabled, initialized }: PermissionState) => ({
  type: TYPES.SET_NOTIFICATIONS_PERMISSION,
  data: { enabled, initialized },
});
export const getLocationPermissionRequest = () => ({ type: TYPES.GET_LOCATION_PERMISSION_REQUEST });
/**
 * Success speaks of the permission, not of a position: `getLocationPermission` dispatches this
 * with empty coordinates when none are known yet.
 */
export const getLocationPermissionSuccess = (data: Coordinates) => ({
  type: TYPES.GET_LOCATION_PERMISSION_SUCCESS,
  data,
});
export const getLocationPermissionFailure = (data: PermissionFailure) => ({
  type: TYPES.GET_LOCATION_PERMISSION_FAILURE,
  data,
});

export const saveRecentBoatRequest = () => ({ type: TYPES.SAVE_RECENT_BOAT_REQUEST });
export const saveRecentBoatSuccess = (data: RecentBoat[]) => ({
  type: TYPES.SAVE_RECENT_BOAT_SUCCESS,
  data,
});
export const saveRecentBoatFailure = (errors: string) => ({
  type: TYPES.SAVE_RECENT_BOAT_FAILURE,
  errors,
});

export const updateTrackingRequest = () => ({ type: TYPES.UPDATE_TRACKING_REQUEST });
/**
 * Names the counter to raise; the reducer adds exactly one to it.
 */
export const updateTrackingSuccess = (condition: TrackingCounter) => ({
  type: TYPES.UPDATE_TRACKING_SUCCESS,
  condition,
});
export const updateTrackingFailure = (errors: unknown) => ({
  type: TYPES.UPDATE_TRACKING_FAILURE,
  errors,
});
/**
 * Besides setting these three values, the reducer puts the event counters back to zero and the
 * modal flags back to false.
 */
export const resetTracking = ({
  pause,
  neverAsk,
  timePaused,
}: {
  pause: boolean;
  neverAsk: boolean;
  /**
   * Seconds since 1970, not milliseconds. A value in milliseconds would lie far in the future and
   * keep the pause from running out.
   */
  timePaused: number;
}) => ({ type: TYPES.RESET_TRACKING, data: { pause, neverAsk, timePaused } });
export const setHasShownModal = (hasShown: boolean) => ({
  type: TYPES.SET_HAS_SHOWN_MODAL,
  data: { hasShown },
});

export const setCorvexRateSuccess = (ratesMetadata: CorvexRate) => ({
  type: TYPES.SET_CORVEX_RATE_SUCCESS,
  data: { ratesMetadata },
});
/**
 * Carries the error itself, not its text, and the reducer stores it next to the rate it already
 * has.
 */
export const setCorvexRateFailure = (error: unknown) => ({
  type: TYPES.SET_CORVEX_RATE_FAILURE,
  data: { error },
});
