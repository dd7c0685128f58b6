/**
 * Fixes the event names and search types used in marketing events as constant objects. Their value
 * types are derived from them, so a new entry widens the matching type by itself.
 */
export const IterableEventName = {
  START_SESSION: 'sessionStart',
  LOGIN: 'login',
  SIGNUP: 'signUp',
  SAVE_BOAT: 'saveBoat',
  SEARCH_SAVE: 'searchSave',
  SEARCH_APPLY: 'searchApply',
  FSBO_OPEN: 'fsboOpen',
  WEB_FSBO_OPEN: 'webFsboOpen',
} as const;
export type MarketingEvent = (typeof IterableEventName)[keyof typeof IterableEventName];

/** What a search was made with. */
export const SEARCH_TYPE = {
  BROWSE: 'browse',
  HOME_SEARCH: 'home_search',
  SEARCH: 'search',
  KEYWORD_SEARCH: 'keyword_search',
} as const;
export type SearchType = (typeof SEARCH_TYPE)[keyof typeof SEARCH_TYPE];
