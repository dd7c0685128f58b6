/*
 * Holds the user's profile, email and two badges, with one request status for both the profile and
 * the email request. The two requests share their handlers for running and failed, so when they
 * overlap the status tells only of the last action.
 */
import type { logoutUserSuccess } from '../auth/creators';
import { createReducer } from '../createReducer';
import { failedWith, IDLE, SUCCEEDED, WORKING } from '../status';
import type { Status } from '../status';
import type * as creators from './creators';

/** The server's profile with the fields of its address beside the others. */
export type UserProfile = {
  city?: string;
  country?: string;
  firstname?: string;
  lastname?: string;
  optIn?: boolean;
  phone?: string;
  state?: string;
  street?: string;
  street2?: string;
  zip?: string;
};

export type ProfileSliceState = Status & {
  user: UserProfile;
  email: string;
  likedBoatsBadge: boolean;
  savedSearchesBadge: boolean;
};

type ProfileAction =
  ReturnType<(typeof creators)[keyof typeof creators]> | ReturnType<typeof logoutUserSuccess>;

/**
 * Gives each field of `UserProfile` a value, so that before a profile arrives a reader finds an
 * empty text or false instead of undefined.
 */
const NO_USER: UserProfile = {
  city: '',
  country: '',
  firstname: '',
  lastname: '',
  optIn: false,
  phone: '',
  state: '',
  street: '',
  street2: '',
  zip: '',
};

export const initialState: ProfileSliceState = {
  ...IDLE,
  user: NO_USER,
  email: '',
  likedBoatsBadge: false,
  savedSearchesBadge: false,
};

const working = (state: ProfileSliceState): ProfileSliceState => ({ ...state, ...WORKING });
/**
 * A failed request keeps the user and the email that were loaded before.
 */
const failed = (state: ProfileSliceState, { errors }: { errors: string }): ProfileSliceState => ({
  ...state,
  ...failedWith(errors),
});

export const profile = createReducer<ProfileSliceState, ProfileAction>(initialState, {
  GET_USER_PROFILE_REQUEST: working,
  // The profile is not merged with `NO_USER` or the old one: a field missing from the payload is
  // undefined afterwards.
  GET_USER_PROFILE_SUCCESS: (state, { data }) => ({ ...state, ...SUCCEEDED, user: data.profile }),
  GET_USER_PROFILE_FAILURE: failed,
  GET_USER_INFO_REQUEST: working,
  GET_USER_INFO_SUCCESS: (state, { data }) => ({ ...state, ...SUCCEEDED, email: data.info.email }),
  GET_USER_INFO_FAILURE: failed,
  // Clears the personal data but keeps the badges and the status, where the logout row does the
  // reverse for the badges and leaves `user` and `email`.
  RESET_USER_INFO: (state) => ({ ...state, user: NO_USER, email: '' }),
  CLEAR_ERRORS: (state) => ({ ...state, errors: false, message: '' }),
  SET_LIKED_BOATS_BADGE: (state, { payload }) => ({ ...state, likedBoatsBadge: payload }),
  SET_SAVED_SEARCHES_BADGE: (state, { payload }) => ({ ...state, savedSearchesBadge: payload }),
  LOGOUT_USER_SUCCESS: (state) => ({ ...state, likedBoatsBadge: false, savedSearchesBadge: false }),
});
