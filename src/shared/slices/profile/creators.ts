/*
 * Builds the actions of the profile slice, from whose return types the reducer derives its action
 * union. The place of the payload differs and has to match the reducer's destructuring: the
 * profile is under `data.profile`, the email under `data.info.email`, a badge flag under `payload`
 * and an error text under `errors`.
 */
import { PROFILE_ACTION_TYPES as TYPES } from './constants';
import type { UserProfile } from './reducer';

export const getUserProfileRequest = () => ({ type: TYPES.GET_USER_PROFILE_REQUEST });
export const getUserProfileSuccess = (profile: UserProfile) => ({
  type: TYPES.GET_USER_PROFILE_SUCCESS,
  data: { profile },
});
export const getUserProfileFailure = (errors: string) => ({
  type: TYPES.GET_USER_PROFILE_FAILURE,
  errors,
});

export const getUserInfoRequest = () => ({ type: TYPES.GET_USER_INFO_REQUEST });
export const getUserInfoSuccess = (info: { email: string }) => ({
  type: TYPES.GET_USER_INFO_SUCCESS,
  data: { info },
});
export const getUserInfoFailure = (errors: string) => ({
  type: TYPES.GET_USER_INFO_FAILURE,
  errors,
});

export const resetUserInfo = () => ({ type: TYPES.RESET_USER_INFO });
export const clearErrors = () => ({ type: TYPES.CLEAR_ERRORS });

export const setLikedBoatsBadge = (payload: boolean) => ({
  type: TYPES.SET_LIKED_BOATS_BADGE,
  payload,
});
export const setSavedSearchesBadge = (payload: boolean) => ({
  type: TYPES.SET_SAVED_SEARCHES_BADGE,
  payload,
});
