/*
 * Turns app and sign-out actions into the next app state. Nested branches are changed through
 * small helpers that copy each level on the way down, so untouched branches keep their identity.
 * The status fields at the top level are shared by sign-out, recent boats and location, so they
 * tell how the latest of these went and not how a particular one did. What decides whether an
 * action is sent, such as a pause or the age of a rate, lies in the thunks; the handlers apply
 * what they are given.
 */
import isEqual from 'fast-deep-equal';

import { SORT_VALUES } from '@/utils/search/sortOptions';

import type { logoutUserFailure, logoutUserRequest, logoutUserSuccess } from '../auth/actions';
import { createReducer, failed, failedWith, IDLE, SUCCEEDED, type ActionsOf } from '../slice';
import type * as actions from './actions';
import type { AppSliceState, LocationPermissionState, TrackingCounters } from './types';

/**
 * The sign-out actions are added by hand because their builders live in the auth slice. Both
 * sources are imported as types only, so this adds no import at run time.
 */
type AppAction =
  | ActionsOf<typeof actions>
  | ReturnType<typeof logoutUserRequest | typeof logoutUserSuccess | typeof logoutUserFailure>;

/**
 * Serves as the first state and as the base of `RESET_TRACKING`. A counter has to start as a
 * number here, since counting adds 1 to the value it finds.
 */
const NO_TRACKING: TrackingCounters = {
  viewBoat: 0,
  viewPhoto: 0,
  userSession: 0,
  timePaused: 0,
  isPaused: false,
  neverAskAgain: false,
  hasShownModal: false,
  feedbackModalEnabled: false,
};

const initialApp: AppSliceState = {
  ...IDLE,
  dimensions: { width: 0, height: 0 },
  permissions: {
    location: {
      lat: '',
      long: '',
      available: false,
      enabled: false,
      neverAskAgain: false,
      initialized: false,
    },
    tracking: { enabled: false, initialized: false },
    notifications: { enabled: false, initialized: false },
  },
  global: { tracking: NO_TRACKING },
  corvexData: { rate: null, lastUpdated: null, error: '' },
  keyboardShowing: false,
  hasAnimated: false,
  promptSignUp: false,
  userPendingActions: { likeBoat: null, saveSearch: null },
  onboarding: {
    boatOwnership: '',
    boatingRegion: '',
    purchaseTimeframe: '',
    boatFinancing: '',
    isCompleted: false,
  },
  likedBoatsSort: SORT_VALUES.SAVED_DESC,
};

/**
 * Merges one level deep: a permission passed in replaces its whole branch, and the other
 * permissions stay.
 */
const withPermission = (
  state: AppSliceState,
  permission: Partial<AppSliceState['permissions']>,
): AppSliceState => ({ ...state, permissions: { ...state.permissions, ...permission } });

/**
 * Each outcome, granted or not, settles the permission, hence `initialized` is true in both cases.
 */
const withLocation = (
  state: AppSliceState,
  { lat, long, available, enabled, neverAskAgain }: Omit<LocationPermissionState, 'initialized'>,
) => {
  // The fields are picked one by one so that others in a failure's data, such as its message, stay
  // out of the state and of the comparison.
  const location = { lat, long, available, enabled, neverAskAgain, initialized: true };
  // Runs on every return to the foreground; keeping an unchanged state avoids re-renders.
  return isEqual(location, state.permissions.location)
    ? state
    : withPermission(state, { location });
};

const withTracking = (
  state: AppSliceState,
  tracking: Partial<TrackingCounters>,
): AppSliceState => ({
  ...state,
  global: { ...state.global, tracking: { ...state.global.tracking, ...tracking } },
});

export const app = createReducer<AppSliceState, AppAction>(initialApp, {
  SET_DIMENSIONS: (state, { data }) => ({ ...state, dimensions: data.dimensions }),
  KEYBOARD_SHOWING: (state, { data }) => ({ ...state, keyboardShowing: data.bool }),
  LOGIN_HAS_ANIMATED: (state) => ({ ...state, hasAnimated: true }),
  PROMPT_GUEST_SIGNUP: (state, { data }) => ({ ...state, promptSignUp: data.shouldPrompt }),
  SET_LIKED_BOATS_SORT: (state, { data }) => ({
    ...state,
    likedBoatsSort: data.sort ?? SORT_VALUES.SAVED_DESC,
  }),
  SET_ONBOARDING_VALUES: (state, { data }) => ({
    ...state,
    onboarding: { ...state.onboarding, ...data.payload },
  }),

  LOGOUT_USER_REQUEST: (state) => ({ ...state, isWorking: true }),
  // Resets what belongs to the user who left. Permissions, rating counters, the financing rate and
  // the onboarding answers stay for the next one.
  LOGOUT_USER_SUCCESS: (state) => ({
    ...state,
    success: true,
    isWorking: false,
    hasAnimated: false,
    promptSignUp: false,
    userPendingActions: initialApp.userPendingActions,
    likedBoatsSort: initialApp.likedBoatsSort,
  }),
  // The rest of the state is kept, as the user is still signed in when this arrives. The error
  // text is not stored, only the fact.
  LOGOUT_USER_FAILURE: (state) => ({ ...state, errors: true, isWorking: false }),

  SET_USER_PENDING_ACTIONS: (state, { data }) => ({
    ...state,
    userPendingActions: { ...state.userPendingActions, [data.type]: data.payload },
  }),
  CLEAR_USER_PENDING_ACTIONS: (state) => ({
    ...state,
    userPendingActions: initialApp.userPendingActions,
  }),

  SAVE_RECENT_BOAT_REQUEST: (state) => ({
    ...state,
    errors: false,
    success: false,
    isWorking: false,
  }),
  SAVE_RECENT_BOAT_SUCCESS: (state) => ({
    ...state,
    ...SUCCEEDED,
    message: 'saved new boat in local storage',
  }),
  SAVE_RECENT_BOAT_FAILURE: failed,

  // Leaves the coordinates alone: `getLocationPermission` reads them back from the state once the
  // check is done.
  GET_LOCATION_PERMISSION_REQUEST: (state) => ({ ...state, errors: false, success: false }),
  // The slice object is copied for the status in any case; with equal values it is the
  // `permissions` branch that keeps its identity.
  GET_LOCATION_PERMISSION_SUCCESS: (state, { data: { lat, long } }) =>
    withLocation(
      { ...state, ...SUCCEEDED },
      { lat, long, available: true, enabled: true, neverAskAgain: false },
    ),
  // The empty coordinates come after the spread, so a position found under an earlier grant does
  // not outlive the permission.
  GET_LOCATION_PERMISSION_FAILURE: (state, { data }) =>
    withLocation({ ...state, ...failedWith(data.message) }, { ...data, lat: '', long: '' }),
  // A refusal settles the question as well, so `initialized` does not depend on the answer.
  SET_TRACKING_PERMISSION: (state, { permission }) =>
    withPermission(state, { tracking: { enabled: permission, initialized: true } }),
  SET_NOTIFICATIONS_PERMISSION: (state, { data }) => withPermission(state, { notifications: data }),

  // With `viewBoat` at 3 and `condition` 'viewBoat', the result is 4 and the other counters stay.
  UPDATE_TRACKING_SUCCESS: (state, { condition }) =>
    withTracking(state, { [condition]: state.global.tracking[condition] + 1 }),
  // Also the end of an event that was not counted because of a pause or `neverAskAgain`; the
  // counters do not change.
  UPDATE_TRACKING_FAILURE: (state) => ({ ...state, errors: true }),
  RESET_TRACKING: (state, { data: { timePaused, pause, neverAsk } }) =>
    withTracking(state, {
      ...NO_TRACKING,
      timePaused,
      isPaused: pause,
      neverAskAgain: neverAsk,
    }),
  SET_HAS_SHOWN_MODAL: (state, { data }) => withTracking(state, { hasShownModal: data.hasShown }),

  // Replaces the rate and its date together and clears an earlier error.
  SET_CORVEX_RATE_SUCCESS: (state, { data }) => ({
    ...state,
    corvexData: { error: '', ...data.ratesMetadata },
  }),
  // Keeps the last rate usable. Its old date stays too, which lets the next `getCorvexRate` try
  // again.
  SET_CORVEX_RATE_FAILURE: (state, { data }) => ({
    ...state,
    corvexData: { ...state.corvexData, error: data.error },
  }),
});
