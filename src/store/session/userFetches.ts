/*
 * Loads the account's info and its profile into the store with two thunks of the same shape. Each
 * dispatches its request action, refuses users without an account before any call is made, and
 * turns the answer or the error into one action. That action is dispatched only if the session is
 * still the one in which the thunk started.
 */
import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { shouldReachEndpoint } from '@/shared/constants/providers';
import {
  getUserInfoFailure,
  getUserInfoRequest,
  getUserInfoSuccess,
  getUserProfileFailure,
  getUserProfileRequest,
  getUserProfileSuccess,
} from '@/shared/slices/profile';
import type { UserProfile } from '@/shared/slices/profile';
import { backendMessage } from '@/utils/http';

import type { AppThunk, RootState } from '../types';

import { isCurrentSession, sessionNumber } from './currentSession';

type ProfileAnswer = UserProfile & { address?: Partial<UserProfile> };

const hasAccount = ({ auth }: RootState) => auth.isLoggedIn && shouldReachEndpoint(auth.provider);

/**
 * Lifts the address fields to the top level, where they win over fields of the same name: `{ a: 1,
 * b: 2, address: { b: 3 } }` becomes `{ a: 1, b: 3 }`. A missing address adds nothing.
 */
const flatten = ({ address, ...profile }: ProfileAnswer): UserProfile => ({
  ...profile,
  ...address,
});

export const getUserInfo = (): AppThunk<Promise<void>> => async (dispatch, getState, http) => {
  const session = sessionNumber();
  dispatch(getUserInfoRequest());
  if (!hasAccount(getState())) {
    dispatch(getUserInfoFailure('Unable to get info for guest user.'));
    return;
  }
  const outcome = await http.get<{ username?: string }>(API_ROUTES.USER).then(
    ({ data }) => getUserInfoSuccess({ email: data.username ?? '' }),
    (error) => getUserInfoFailure(backendMessage(error) ?? 'Unable to load user info.'),
  );
  // A late answer is dropped, so one user's data cannot land in another's session.
  if (isCurrentSession(session)) dispatch(outcome);
};

export const getUserProfile = (): AppThunk<Promise<void>> => async (dispatch, getState, http) => {
  const session = sessionNumber();
  dispatch(getUserProfileRequest());
  if (!hasAccount(getState())) {
    dispatch(getUserProfileFailure('Unable to get profile for guest user.'));
    return;
  }
  const outcome = await http.get<ProfileAnswer>(API_ROUTES.PROFILE).then(
    ({ data }) => getUserProfileSuccess(flatten(data)),
    (error) => getUserProfileFailure(backendMessage(error) ?? 'Unable to load profile info.'),
  );
  if (isCurrentSession(session)) dispatch(outcome);
};
