/*
 * Keeps the small client-side state of My Boats: an error flag with its message, and two badge
 * flags. The creators feed one reducer, whose action union is taken from their return types plus
 * the logout action of the auth slice.
 */
import { actionTypes, createReducer } from './slice';
import type { logoutUserSuccess } from './auth/actions';

/**
 * The table below has no row for EXECUTE_SAVED_SEARCH, so that action leaves this state as it is;
 * the search slice lists the same name and handles it.
 */
export const PROFILE_ACTION_TYPES = actionTypes(
  'EXECUTE_SAVED_SEARCH',
  'CLEAR_ERRORS',
  'SET_LIKED_BOATS_BADGE',
  'SET_SAVED_SEARCHES_BADGE',
);
const TYPES = PROFILE_ACTION_TYPES;

/** Sort of the liked boats when none is chosen. */
export const DEFAULT_SORT = 'saved-desc';
export const CRITERIA_PREFIX = 'Filters: ';
export const ERROR_MESSAGES = {
  ERROR_GETTING_SEARCHES: 'Error getting searches from storage',
} as const;

/** What My Boats remembers. The user and the profile themselves are server data: `queries/user`. */
export type ProfileSliceState = {
  errors: boolean;
  message: string;
  likedBoatsBadge: boolean;
  savedSearchesBadge: boolean;
};

export const clearErrors = () => ({ type: TYPES.CLEAR_ERRORS });
export const setLikedBoatsBadge = (payload: boolean) => ({
  type: TYPES.SET_LIKED_BOATS_BADGE,
  payload,
});
export const setSavedSearchesBadge = (payload: boolean) => ({
  type: TYPES.SET_SAVED_SEARCHES_BADGE,
  payload,
});

type ProfileAction = ReturnType<
  | typeof clearErrors
  | typeof setLikedBoatsBadge
  | typeof setSavedSearchesBadge
  | typeof logoutUserSuccess
>;

const initialProfile: ProfileSliceState = {
  errors: false,
  message: '',
  likedBoatsBadge: false,
  savedSearchesBadge: false,
};

export const profile = createReducer<ProfileSliceState, ProfileAction>(initialProfile, {
  // Flag and message are reset together, so an old text cannot outlast its error.
  CLEAR_ERRORS: (state) => ({ ...state, errors: false, message: '' }),
  SET_LIKED_BOATS_BADGE: (state, { payload }) => ({ ...state, likedBoatsBadge: payload }),
  SET_SAVED_SEARCHES_BADGE: (state, { payload }) => ({ ...state, savedSearchesBadge: payload }),
  // Logging out switches off both badges, while `errors` and `message` stay as they are.
  LOGOUT_USER_SUCCESS: (state) => ({ ...state, likedBoatsBadge: false, savedSearchesBadge: false }),
});
