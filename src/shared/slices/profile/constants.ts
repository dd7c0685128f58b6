/*
 * Holds the action names, default sort and fixed texts of the profile slice.
 */
import { actionTypes } from '../actionTypes';

/**
 * The GET_USER_PROFILE and GET_USER_INFO triples share one status in the reducer, so the later
 * action of either decides it.
 */
export const PROFILE_ACTION_TYPES = actionTypes(
  'GET_USER_PROFILE_REQUEST',
  'GET_USER_PROFILE_SUCCESS',
  'GET_USER_PROFILE_FAILURE',
  'GET_USER_INFO_REQUEST',
  'GET_USER_INFO_SUCCESS',
  'GET_USER_INFO_FAILURE',
  'EXECUTE_SAVED_SEARCH',
  'RESET_USER_INFO',
  'CLEAR_ERRORS',
  'SET_LIKED_BOATS_BADGE',
  'SET_SAVED_SEARCHES_BADGE',
);

/** Sort of the liked boats when none is chosen. */
export const DEFAULT_SORT = 'saved-desc';
export const CRITERIA_PREFIX = 'Filters: ';
export const ERROR_MESSAGES = {
  ERROR_GETTING_SEARCHES: 'Error getting searches from storage',
} as const;
