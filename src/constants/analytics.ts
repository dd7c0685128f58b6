// Names and values sent to analytics. The same word may be capitalised differently in two tables.

export const FIREBASE_EVENTS = {
  VIEW_ITEM_LIST: 'view_item_list',
  VIEW_ITEM: 'view_item',
  SELECT_ITEM: 'select_item',
  SITE_SEARCH: 'site_search',
  LOG_OUT: 'logout',
  SIGN_UP: 'sign_up',
  LOGIN: 'login',
  IMAGE_INTERACTION: 'image_interaction',
  LISTING_DETAILS_EXPANDED: 'listing_details_expanded',
  SORT_RESULTS: 'sort_results',
  SEARCH_SAVED: 'search_saved',
  BOAT_SAVED: 'boat_saved',
  PAGE_VIEW: 'page_view',
  USER_ENGAGEMENT: 'user_interaction',
  CONTACT_FORM_SUBMITTED: 'contact_form_submitted',
  POPUP_RESPONSE: 'popup_response',
  POPUP_RESPONSE_RATE_REQUEST: 'rate_request',
  POPUP_RESPONSE_FEEDBACK_REQUEST: 'feedback_request',
  PHONE_LEAD: 'phone_lead',
  SHARE: 'share',
  MODAL_ACTION: 'modal_action',
  CHANGE_PASSWORD_REQUEST: 'change_password_request',
  EDIT_PROFILE: 'edit_profile',
  FORGOT_PASSWORD: 'forgot_password',
  FORGOT_PASSWORD_SUBMIT: 'forgot_password_submit',
  CREATE_ACCOUNT_INTENT: 'create_account_intent',
  NAVIGATION_EVENT: 'navigation_event',
  UTM_ATTRIBUTION: 'utm_attribution',
  WEBVIEW_OPEN: 'webview_open',
  INTERNAL_LINK: 'internal_link',
  DELETE_ACCOUNT: 'delete_account',
  MARK_UPDATES_AS_VIEWED: 'mark_updates_as_viewed',
  POST_LEAD_FORM_DISPLAYED: 'post_lead_form_displayed',
  POST_LEAD_FORM: 'post_lead_form',
  POST_LEAD_FORM_ABANDONED: 'post_lead_form_abandoned',
  ATT_OS_PROMPT_SHOWN: 'att_os_prompt_shown',
  ATT_OS_PROMPT_RESULT: 'att_os_prompt_result',
} as const;

/** Titles and paths of page views, names of screen views. */
export const SCREEN_NAMES = {
  LANDING_SCREEN: 'LandingScreen',
  LOGIN_SCREEN: 'LoginScreen',
  CREATE_ACCOUNT_SCREEN: 'CreateAccountScreen',
  HOME_SCREEN: 'HomeScreen',
  RESULTS_SCREEN: 'ResultsScreen',
  SEARCH_SCREEN: 'SearchScreen',
  TERMS_AND_CONDITIONS_SCREEN: 'TermsConditions',
  PRIVACY_SCREEN: 'PrivacyPolicy',
  PROFILE_SCREEN: 'ProfileScreen',
  PROFILE_FORM_SCREEN: 'ProfileForm',
  PASSWORD_FORM_SCREEN: 'PasswordForm',
  SETTINGS_SCREEN: 'SettingsScreen',
  SINGLE_LISTING_SCREEN: 'SingleListingScreen',
  CONTACT_FORM_SCREEN: 'ContactForm',
  OAUTH_LOGIN_SCREEN: 'OauthLogin',
  OAUTH_LOGOUT_SCREEN: 'OauthLogOut',
  FSBO_SCREEN: 'FSBOScreen',
  WEB_FSBO_SCREEN: 'WebFSBOScreen',
  FINANCE_SCREEN: 'FinanceScreen',
  ONBOARDING_SCREEN: 'OnboardingScreen',
  MESSAGE_SCREEN: 'MessageScreen',
  SAVED_SEARCH_RESULTS_SCREEN: 'SavedSearchResultsScreen',
  MORE_PAGE: 'MorePageScreen',
} as const;

/** `detailed_page_name` */
export const DETAILED_PAGE = {
  BOAT_DETAILS: 'boat details',
  SPLASH_SCREEN: 'splash',
  LANDING_SCREEN: 'landing',
  LOGIN_SCREEN: 'login',
  SIGNUP_SCREEN: 'register',
  HOME_SCREEN: 'home',
  SEARCH_RESULTS: 'search results',
  SEARCH_RESULTS_SCREEN: 'listing search results',
  SEARCH_FILTERS_SCREEN: 'search',
  PROFILE_SCREEN: 'profile',
  SETTINGS_SCREEN: 'settings',
  FINANCE: 'finance',
  SAVED_BOAT_LIST: 'saved boat list',
  MESSAGE_SCREEN: 'message',
  SAVED_SEARCH_RESULTS: 'saved search results',
  MY_BOATS: 'myboats',
  SAVED_SEARCHES: 'saved searches',
  MORE_SCREEN: 'more',
  FSBO_SCREEN: 'fsbo',
  UNKNOWN: 'unknown',
} as const;

/** `action_type` */
export const ACTION_TYPE = {
  CLICK: 'click',
  CLICK_TO_CALL: 'click to call',
  CONTACT_FORM_SUBMIT: 'contact form submit',
  QUICK_FILTER_PILLS: 'quick filter pills',
  MODAL_OPEN: 'modal open',
  CLOSE_MODAL: 'close modal',
  VIEW_MORE_SAVED_SEARCH_FILTERS: 'view more saved search filters',
  OPEN_SAVED_SEARCH_EDITOR: 'open saved search editor',
  OPEN_DELETE_SEARCH_MODAL: 'open delete search modal',
  CANCEL_DELETE_ACTION: 'cancel delete action',
  DELETE_SEARCH: 'delete search',
  CANCEL_DELETE_SAVED_SEARCH: 'cancel delete saved search',
  VIEW_BOATS: 'view boats',
  VIEW_SAVED_SEARCH: 'view saved search',
  EDIT_SAVED_SEARCH: 'edit saved search',
  BACK_TO_SAVED_SEARCH: 'back to saved search',
  BACK_TO_MY_BOATS: 'back to my boats',
  SRP_HEART: 'SRP heart',
  BDP_HEART: 'BDP heart',
  AI_IMAGE_SEARCH_BUTTON_PRESS: 'open ai image search',
  AI_IMAGE_SEARCH_SELECTION: 'ai image search selection',
  AI_IMAGE_SEARCH_UPLOAD_ERROR: 'ai image search upload error',
  AI_IMAGE_SEARCH_COULD_NOT_IDENTIFY_BOAT: "ai image search couldn't identify the boat",
  AI_IMAGE_SEARCH_INTERSTITIAL_LOADER: 'ai image search interstitial loader',
  AI_IMAGE_SEARCH_IMAGE_PREVIEW: 'ai image preview',
  HEADER_INPUT: 'Header Input',
  INTERNAL_SEARCH: 'internal search',
  TRACKING_CONSENT_GRANTED: 'tracking consent granted',
  TRACKING_CONSENT_DENIED: 'tracking consent denied',
} as const;

/** `action_label` */
export const ACTION_LABEL = {
  MESSAGE_BUTTON: 'message button',
  HEART_CLICK: 'heart click',
  LEAD_SUBMIT: 'lead submit',
  EDIT_SAVED_SEARCH: 'edit saved search',
  CONTACT_FORM_MODAL: 'contact form modal',
  AI_IMAGE_SEARCH: 'ai image search',
  MODAL_OPEN: 'modal open',
  AI_IMAGE_SEARCH_TAKE_PHOTO: 'take photo',
  AI_IMAGE_SEARCH_CHOOSE_FROM_LIBRARY: 'choose from library',
  AI_IMAGE_SEARCH_CANCEL: 'ai image search cancel',
  AI_IMAGE_SEARCH_IMAGE_SUBMISSION: 'submit image',
  AI_IMAGE_SEARCH_TRY_ANOTHER_PHOTO: 'try another photo',
  AI_IMAGE_SEARCH_TRY_AGAIN: 'try again',
  AI_IMAGE_SEARCH_CLOSE_MODAL: 'close modal',
  CLOSE_SAVED_SEARCH_EDIT_MODAL: 'close saved search edit modal',
  VIEW_MORE: 'view more',
  DELETE_SEARCH: 'delete search',
  CANCEL: 'cancel',
  DELETE: 'delete',
  BACK: 'back',
  ATT_NATIVE_CONSENT: 'att native consent',
} as const;

/** `site_section` */
export const SITE_SECTION = {
  LISTINGS: 'listings',
  HOME: 'home',
  MY_BOATS: 'my boats',
  SAVED_BOATS: 'saved boats',
} as const;

/** `site_subsection` */
export const SITE_SUBSECTION = {
  BOAT_LISTINGS: 'boat listings',
  HOME: 'home',
  MY_BOATS: 'myboats',
  SAVED_SEARCH_LIST: 'saved search list',
  SAVED_SEARCHES: 'saved searches',
} as const;

/** Where an event happens: both parameters together. */
export const SITE_PLACE = {
  LISTINGS: { site_section: SITE_SECTION.LISTINGS, site_subsection: SITE_SUBSECTION.BOAT_LISTINGS },
  LIKED_BOATS: {
    site_section: SITE_SECTION.SAVED_BOATS,
    site_subsection: SITE_SUBSECTION.MY_BOATS,
  },
  SAVED_SEARCH: {
    site_section: SITE_SECTION.MY_BOATS,
    site_subsection: SITE_SUBSECTION.SAVED_SEARCHES,
  },
  SAVED_SEARCH_LIST: {
    site_section: SITE_SECTION.MY_BOATS,
    site_subsection: SITE_SUBSECTION.SAVED_SEARCH_LIST,
  },
} as const;

/** `page_location` of contact and call events */
export const PAGE_LOCATION = {
  STICKY_BUTTONS: 'sticky buttons',
  LISTED_BY: 'listed by',
  DEALER_CARD: 'dealer card',
  CONTACT_FORM: 'contact form',
} as const;

/** `item_list_name` */
export const LISTING_LOCATIONS = {
  RECENTLY_VIEWED_BOATS: 'Recently Viewed Boats',
  BOATS_I_LIKE: 'Boats I Like',
  BOATS_NEAR_YOU: 'Boats Near You',
  SEARCH_RESULTS: 'Search Results',
  SAVED_SEARCH_SCREEN: 'Saved Searches',
  LIKED_BOATS: 'Liked Boats on Profile Screen',
} as const;

/**
 * The two values are spelled differently, one with an underscore and one with a space. They are
 * sent as they stand, so aligning them would split the figures of one menu under two names.
 */
export const NAVIGATION_MENU = {
  BOTTOM_MENU: 'bottom_menu',
  MYBOATS_MENU: 'myboats menu',
} as const;

/**
 * Compare with these constants rather than with similar ones elsewhere: `SAVED_SEARCH` is singular
 * and has a space here, while `SITE_SUBSECTION.SAVED_SEARCHES` is plural and
 * `SEARCH_METHOD.SAVED_SEARCH` has an underscore.
 */
export const NAVIGATION_ITEM = {
  MY_ACCOUNT: 'my account',
  SAVED_BOATS: 'saved boats',
  SAVED_SEARCH: 'saved search',
  SELLING: 'selling',
  MESSAGES: 'messages',
} as const;

/**
 * A path with a leading slash, unlike the other names of the same place:
 * `DETAILED_PAGE.MORE_SCREEN` is "more" and `SCREEN_NAMES.MORE_PAGE` is "MorePageScreen". The
 * three cannot stand in for each other.
 */
export const NAVIGATION_LOCATION = {
  MORE: '/more',
} as const;

/** `search_method` */
export const SearchMethods = {
  SimpleSearch: 'Simple Search',
  ApplyFilter: 'Apply Filter',
  AdvancedSearch: 'Advanced Search',
  Browse: 'Browse',
  NLSearch: 'NL Search',
  QuickFilterPills: 'Quick Filter Pills',
} as const;

/** `search_method` of saved searches */
export const SEARCH_METHOD = {
  SAVED_SEARCH: 'saved_search',
} as const;

/** `search_method` of image search */
export const SEARCH_METHODS = {
  AI_IMAGE_SEARCH: 'AI Image Search',
} as const;

/** `source_page` */
export const SourcePages = {
  Search: 'Search',
  Home: 'Home',
} as const;

/** `source_page` of saved searches */
export const SOURCE_PAGE = {
  EDIT_SAVED_SEARCH: 'edit saved search',
  SAVED_SEARCH: 'saved search',
} as const;

/** `source_component` */
export const SourceComponents = {
  BrowseTypes: 'Browse Types',
  HomeSearchForm: 'Home Search Form',
  ApplyButton: 'Apply Button',
  NLSearchInput: 'NL Search Input',
  QuickFilterPills: 'Quick filter pills',
} as const;

/** `source_component` of saved searches */
export const SOURCE_COMPONENT = {
  VIEW_BOATS: 'view boats',
  UPDATED_BOATS_BADGE_LINK: 'updated boats badge link',
} as const;

/** Where a natural-language search was asked. */
export const NLPOrigin = {
  Home: 'home',
  Search: 'search',
} as const;

/**
 * `as const` keeps the literal type even in a table with one entry, so a type derived from it
 * admits this exact word and not just any string.
 */
export const PORTAL = {
  QUAYMART: 'quaymart',
} as const;

/**
 * Tells the kind of site apart from the kind of device, which has its own table below; "app" and
 * "mobile" are not alternatives to each other.
 */
export const SITE_TYPE = {
  APP: 'app',
} as const;

/**
 * A fixed word, not something detected: reading it says nothing about the device the code runs on.
 */
export const DEVICE_TYPE = {
  MOBILE: 'mobile',
} as const;

/** `qm_is_logged_in` */
export const IS_LOGGED_IN = {
  TRUE: 'true',
  FALSE: 'false',
} as const;

/**
 * The text "True" with a capital, not a boolean and not the lower-case "true" of `IS_LOGGED_IN`.
 * The key of the same name in `FIREBASE_EVENTS` holds an event name, whereas this table holds a
 * value, so take care which of the two is imported.
 */
export const ATT_OS_PROMPT_SHOWN = {
  TRUE: 'True',
} as const;

/**
 * Both answers are non-empty strings and therefore truthy: a condition has to compare with `YES`,
 * as testing the value itself would take "No" for consent. As with the table above,
 * `FIREBASE_EVENTS` has a key of this name for the event. `ACTION_TYPE` words the outcome of
 * tracking consent differently, as "tracking consent granted" and "tracking consent denied".
 */
export const ATT_OS_PROMPT_RESULT = {
  YES: 'Yes',
  NO: 'No',
} as const;

/**
 * These are names of properties, not values. Renaming one starts a new property, and what was
 * recorded under the old name does not move along.
 */
export const USER_PROPERTIES = {
  LOGIN_TYPE: 'login_type',
  FSBO_SELLER: 'fsbo_seller',
  ACQUISITION_ATTRIBUTION: 'acquisition_attribution',
  SESSION_ATTRIBUTION: 'session_attribution',
} as const;
