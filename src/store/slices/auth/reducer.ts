/*
 * Holds who is signed in, the tokens of the session and the progress of auth requests, and
 * computes the next state for the auth actions. AUTH_REQUEST and LOGOUT_USER_REQUEST set isWorking
 * with a progress text; the success or failure that follows ends it. A new sign-in and a restored
 * session share one success handler and one failure handler. The pending deep link is handled
 * apart from the session, by actions of its own.
 */
import type { AuthUserRecord } from '@/utils/session';

import { createReducer, IDLE, type ActionsOf, type Status } from '../slice';
import type * as actions from './actions';

export type AuthSliceState = Status &
  AuthUserRecord & {
    isLoggedIn: boolean;
    promptAuthExpiration: boolean;
    /** Sign-in or restore has finished: navigation may follow a pending link. */
    shouldRedirect: boolean;
    pendingDeepLinkUrl: string | null;
  };

/**
 * Sign-out rebuilds the state from this object, so a field added here is reset then, unless
 * LOGOUT_USER_SUCCESS carries it over.
 */
export const initialAuth: AuthSliceState = {
  ...IDLE,
  isLoggedIn: false,
  authToken: '',
  idToken: '',
  refreshToken: '',
  provider: '',
  deviceID: '',
  user: { name: '', email: '', picture: '', givenName: '', familyName: '' },
  promptAuthExpiration: false,
  shouldRedirect: false,
  pendingDeepLinkUrl: null,
};

/**
 * The record is spread last, so what it holds wins over the former state. Its user replaces the
 * old one whole, while `named` changes only the e-mail address.
 */
const signedIn = (state: AuthSliceState, { data }: { data: AuthUserRecord }): AuthSliceState => ({
  ...state,
  isWorking: false,
  success: true,
  isLoggedIn: true,
  message: '',
  ...data,
});

/** Whoever was signed in before the failed attempt, a guest for example, still is. */
const failed = (state: AuthSliceState, { errors }: { errors: string }): AuthSliceState => ({
  ...state,
  isWorking: false,
  errors: true,
  message: errors,
});

const named = (state: AuthSliceState, { data }: { data: string }): AuthSliceState => ({
  ...state,
  isWorking: false,
  errors: false,
  message: '',
  user: { ...state.user, email: data },
});

const working = (state: AuthSliceState, message: string): AuthSliceState => ({
  ...state,
  isWorking: true,
  errors: false,
  message,
});

export const auth = createReducer<AuthSliceState, ActionsOf<typeof actions>>(initialAuth, {
  SIGN_UP: (state, { data }) => ({
    ...state,
    isWorking: false,
    user: { ...state.user, email: data },
  }),
  AUTH_REQUEST: (state) => working(state, 'Logging In...'),
  AUTH_SUCCESS: signedIn,
  AUTH_FAILURE: failed,
  SHOULD_REDIRECT: (state, { data }) => ({ ...state, shouldRedirect: data }),
  LOGOUT_USER_REQUEST: (state) => working(state, 'Logging out...'),
  // An expired session ends with a sign-out: the link that the user came with still waits.
  LOGOUT_USER_SUCCESS: ({ pendingDeepLinkUrl }) => ({
    ...initialAuth,
    success: true,
    pendingDeepLinkUrl,
  }),
  // isLoggedIn, the tokens and the user are left alone, so the user is still signed in and can try
  // again.
  LOGOUT_USER_FAILURE: (state) => ({
    ...state,
    errors: true,
    isWorking: false,
    message: "Couldn't logout user.",
  }),
  USER_SESSION_SUCCESS: signedIn,
  USER_SESSION_FAILURE: failed,
  FORGOT_PASSWORD_SUCCESS: named,
  FORGOT_PASSWORD_SUBMIT_SUCCESS: (state) => ({
    ...state,
    isWorking: false,
    success: true,
    errors: false,
    message: '',
  }),
  SAVE_USER: named,
  TOKEN_REFRESH_SUCCESS: (state, { data }) => ({ ...state, idToken: data }),
  // Only the flag follows data: isLoggedIn and the three strings are cleared for false as well as
  // for true. authToken, user and pendingDeepLinkUrl stay.
  PROMPT_AUTH_EXPIRATION: (state, { data }) => ({
    ...state,
    promptAuthExpiration: data,
    isLoggedIn: false,
    idToken: '',
    refreshToken: '',
    provider: '',
  }),
  DELETE_USER_SUCCESS: (state) => ({
    ...state,
    isWorking: false,
    success: true,
    isLoggedIn: false,
    message: '',
  }),
  DELETE_USER_FAILURE: failed,
  SET_PENDING_DEEP_LINK: (state, { data }) => ({ ...state, pendingDeepLinkUrl: data }),
  CLEAR_PENDING_DEEP_LINK: (state) => ({ ...state, pendingDeepLinkUrl: null }),
});
