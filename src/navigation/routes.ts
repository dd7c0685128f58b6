/** Route names. Those of the tabs' pages (`HOME`, `RESULTS`, …) name the page in analytics. */
export const SCREENS = {
  BOAT_LOANS: 'boatLoans',
  HOME: 'home',
  EDIT_PROFILE: 'editprofile',
  TERMS: 'terms',
  SINGLE_LISTING: 'singlelisting',
  LANDING: 'landing',
  LOGIN: 'login',
  RESULTS: 'results',
  MESSAGE: 'message',
  PROFILE: 'profile',
  CHANGE_PASSWORD: 'changepassword',
  SETTINGS: 'settings',
  ONBOARDING: 'onboarding',
  OAUTH_LOGIN: 'oauth_login',
  OAUTH_LOGOUT: 'oauth_logout',
  MORE: 'more',
  SAVED_SEARCH_RESULTS: 'savedSearchResults',
  QUESTIONNAIRE: 'questionnaire',
  MAIN_TABS: 'mainTabs',
  THEME_TEST: 'theme-test',
  PROFILE_SAVED_BOATS: 'profileSavedBoats',
  PROFILE_SAVED_SEARCHES: 'profileSavedSearches',
  PROFILE_MESSAGES: 'profileMessages',
  PROFILE_SELL: 'profileSell',
  SELL: 'sell',
  WEB_FSBO: 'webFSBO',
  SUPPORT: 'support',
  EDIT_LISTING: 'editListing',
  PRIVACY: 'privacy',
} as const;
/**
 * The union of the values, not of the keys: 'boatLoans' belongs to it, 'BOAT_LOANS' does not.
 * Without `as const` above it would widen to `string` and accept misspelt routes.
 */
export type ScreenName = (typeof SCREENS)[keyof typeof SCREENS];

/** Routes of the bottom tabs inside `SCREENS.MAIN_TABS`. */
export const TAB_NAMES = {
  HOME: 'HomeTab',
  RESULTS: 'ResultsTab',
  PROFILE: 'ProfileTab',
  FINANCE: 'FinanceTab',
  SELL: 'SellTab',
  WEB_FSBO: 'WebFSBOTab',
} as const;
/**
 * Kept apart from `ScreenName` because a tab and its page have different routes:
 * `createTabNavigationState` takes 'HomeTab', and passing it 'home' does not compile.
 */
export type TabName = (typeof TAB_NAMES)[keyof typeof TAB_NAMES];
