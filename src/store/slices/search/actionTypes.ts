import { actionTypes } from '../slice';

export const SEARCH_ACTION_TYPES = actionTypes(
  'SELECT_OPTION',
  'RESET_FIELDS',
  'SET_BROWSE_BY_TYPE',
  'BEGIN_SEARCH',
  'SET_QUERY',
  'SET_USE_LOCATION',
  'KEEP_SEARCH',
  'RESTORE_SEARCH',
  'FORGET_KEPT_SEARCH',
  'SET_BODY_PARAMS',
  'REMOVE_BODY_PARAM',
  'SET_TYPE_CLASSES',
  'CONVERT_SEARCH_UNITS',
  'SET_SAVED_SEARCHES_PARAMS',
);

/** The seller type that analytics get when none is chosen. */
export const ALL_SELLER_TYPE = 'all';
