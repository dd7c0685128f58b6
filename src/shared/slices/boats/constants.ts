/*
 * Holds the action names of the boats slice and the fixed texts shown around its lists.
 */
import { actionTypes } from '../actionTypes';

/**
 * The plain and the VALIDATE_ triples end in the same three handlers of the boats reducer, so both
 * drive one status and one list.
 */
export const HOME_ACTION_TYPES = actionTypes(
  'RECENT_BOATS_REQUEST',
  'RECENT_BOATS_SUCCESS',
  'RECENT_BOATS_FAILURE',
  'VALIDATE_RECENT_BOATS_REQUEST',
  'VALIDATE_RECENT_BOATS_SUCCESS',
  'VALIDATE_RECENT_BOATS_FAILURE',
  'SET_POPUP_MESSAGE',
);

export const BROWSE_BY_TYPE_TITLE = 'Browse By Type';
export const RECENTLY_SAVED_SEARCH_TITLE = 'Recently Saved Search';
export const LIKED_BOATS_TITLE = 'Liked Boats';
export const RECENTLY_VIEWED_TITLE = 'Recently Viewed';
export const BOATS_NEAR_YOU_TITLE = 'Boats Near You';
export const NO_RECENTLY_VIEWED_BOATS_MESSAGE = 'You have no recently viewed boats.';
export const NO_RECENTLY_VIEWED_BOATS_TAG = "That's easy to fix.";
export const NO_RECENTLY_VIEWED_BOATS_LINK = 'Explore';
