/*
 * The names under which the search creators send their actions and the search reducer files its
 * rows, so a name changed here must change there too.
 */
import { actionTypes } from '../slice';

export const SEARCH_ACTION_TYPES = actionTypes(
  'SELECT_OPTION',
  'RESET_FIELDS',
  'RESET_ALL',
  'SET_BROWSE_BY_TYPE',
  'SET_QUERY',
  'SET_USE_LOCATION',
  'SAVE_QUERY_PARAMS',
  'FORGET_QUERY_PARAMS',
  'SET_SEARCH_TERM',
  'SET_NLP_APPLIED_FIELDS',
  'SET_BODY_PARAMS',
  'REMOVE_BODY_PARAM',
  'SET_TYPE_CLASSES',
  'HANDLE_UNIVERSAL_LINK_SEARCH',
  'HANDLE_IMAGE_SEARCH',
  'SET_SAVED_SEARCHES_PARAMS',
  'EXECUTE_SAVED_SEARCH',
);

/** The seller type that analytics get when none is chosen. */
export const ALL_SELLER_TYPE = 'all';
