/*
 * Names the actions of the auth slice and the event strings of the sign-in channel.
 */
import { actionTypes } from '../actionTypes';

/**
 * LOGOUT_USER_SUCCESS reaches beyond this slice: the boats, profile and search reducers have rows
 * for it. The search reducer spells it as a literal, so a rename here has to be repeated there.
 */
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
