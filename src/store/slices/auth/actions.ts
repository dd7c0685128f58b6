/*
 * Builds the actions for signing in and out, taking up a session, resetting a password, deleting
 * the account and holding a deep link. Each builder only returns an object; calling the service
 * and reacting to its answer are left to whoever dispatches. Results travel under `data` and
 * failures under `errors` as text, so a caller has to turn a caught error into a string first.
 */
import type { AuthUserRecord } from '@/utils/session';

import { actionTypes } from '../slice';

export const ACTION_TYPES = actionTypes(
  'SIGN_UP',
  'AUTH_REQUEST',
  'AUTH_SUCCESS',
  'AUTH_FAILURE',
  'SHOULD_REDIRECT',
  'LOGOUT_USER_REQUEST',
  'LOGOUT_USER_SUCCESS',
  'LOGOUT_USER_FAILURE',
  'USER_SESSION_SUCCESS',
  'USER_SESSION_FAILURE',
  'FORGOT_PASSWORD_SUCCESS',
  'FORGOT_PASSWORD_SUBMIT_SUCCESS',
  'TOKEN_REFRESH_SUCCESS',
  'PROMPT_AUTH_EXPIRATION',
  'SAVE_USER',
  'DELETE_USER_SUCCESS',
  'DELETE_USER_FAILURE',
  'SET_PENDING_DEEP_LINK',
  'CLEAR_PENDING_DEEP_LINK',
);

/** What the sign-in service's channel reports; the last two come from the app itself. */
export const AUTH_EVENT = {
  SIGN_IN: 'signIn',
  SIGN_UP: 'signUp',
  SIGN_OUT: 'signOut',
  SIGN_IN_FAILURE: 'signIn_failure',
  TOKEN_REFRESH: 'tokenRefresh',
  TOKEN_REFRESH_FAILURE: 'tokenRefresh_failure',
  FORGOT_PASSWORD: 'forgotPassword',
  FORGOT_PASSWORD_SUBMIT: 'forgotPasswordSubmit',
  START_VERIFICATION: 'start_verification',
  DELETE_USER_ACCOUNT: 'delete_user_account',
} as const;

export const startAuthRequest = () => ({ type: ACTION_TYPES.AUTH_REQUEST });
export const authSuccess = (data: AuthUserRecord) => ({ type: ACTION_TYPES.AUTH_SUCCESS, data });
export const authFailure = (errors: string) => ({ type: ACTION_TYPES.AUTH_FAILURE, errors });
export const signUpUser = (data: string) => ({ type: ACTION_TYPES.SIGN_UP, data });
export const shouldRedirect = (data: boolean) => ({ type: ACTION_TYPES.SHOULD_REDIRECT, data });

/**
 * The app reducer handles the three sign-out types too, so renaming one means changing both
 * tables. Request switches `isWorking` on there, and success or failure switches it off, so each
 * request needs one of the two to follow.
 */
export const logoutUserRequest = () => ({ type: ACTION_TYPES.LOGOUT_USER_REQUEST });
export const logoutUserSuccess = () => ({ type: ACTION_TYPES.LOGOUT_USER_SUCCESS });
export const logoutUserFailure = (errors: string) => ({
  type: ACTION_TYPES.LOGOUT_USER_FAILURE,
  errors,
});

/**
 * Carries the same record as `authSuccess` under a type of its own, which lets a reducer tell the
 * two cases apart.
 */
export const getUserSessionSuccess = (data: AuthUserRecord) => ({
  type: ACTION_TYPES.USER_SESSION_SUCCESS,
  data,
});
export const getUserSessionFailure = (errors: string) => ({
  type: ACTION_TYPES.USER_SESSION_FAILURE,
  errors,
});

/**
 * The default lets this be dispatched without an argument while `data` stays a string.
 */
export const forgotPasswordSuccess = (data = '') => ({
  type: ACTION_TYPES.FORGOT_PASSWORD_SUCCESS,
  data,
});
export const forgotPasswordSubmitSuccess = () => ({
  type: ACTION_TYPES.FORGOT_PASSWORD_SUBMIT_SUCCESS,
});
export const saveUser = (data: string) => ({ type: ACTION_TYPES.SAVE_USER, data });

export const tokenRefreshSuccess = (data: string) => ({
  type: ACTION_TYPES.TOKEN_REFRESH_SUCCESS,
  data,
});
/**
 * `watchRequests` dispatches this with true when a request of the current session is refused as
 * unauthorized or forbidden and that status was not the one the request expected.
 */
export const onPromptAuthExpiration = (data: boolean) => ({
  type: ACTION_TYPES.PROMPT_AUTH_EXPIRATION,
  data,
});

export const deleteUserAccountSuccess = () => ({ type: ACTION_TYPES.DELETE_USER_SUCCESS });
export const deleteUserAccountFailure = (errors: string) => ({
  type: ACTION_TYPES.DELETE_USER_FAILURE,
  errors,
});

export const setPendingDeepLink = (data: string) => ({
  type: ACTION_TYPES.SET_PENDING_DEEP_LINK,
  data,
});
/**
 * Carries no link, so it cannot single out one to clear; whoever needs the pending link has to
 * read it before dispatching this.
 */
export const clearPendingDeepLink = () => ({ type: ACTION_TYPES.CLEAR_PENDING_DEEP_LINK });
