/*
 * Keeps one table of pages and derives from it the route constants, the route types and the lookup
 * from a route back to its page. `PAGES` is checked against `Page` but keeps its literal types, so
 * `ScreenName` and `TabName` are exact unions and not plain strings. `SCREENS` and `TAB_NAMES` are
 * built from the same rows when the module loads, so a new row extends both the values and the
 * types. Only `PageParams` is written by hand beside the table, and it is keyed by route, not by
 * row name.
 */
import { DETAILED_PAGE, SCREEN_NAMES } from '@/constants/analytics';
import { FSBO_ENTRY } from '@/constants/sell';
import { legacyColors } from '@/theme/legacyColors';

/**
 * The union of a table's value types; for `{ A: 'x', B: 'y' }` declared `as const` it gives `'x' |
 * 'y'`.
 */
type ValueOf<Table> = Table[keyof Table];

interface Page {
  /** The route name. It also identifies the page in analytics, even if the page has a tab. */
  route: string;
  /** The route of its bottom tab inside `SCREENS.MAIN_TABS`. */
  tab?: string;
  /** The tab's title. */
  title?: string;
  /** Its button in the navigation bar, which stands in the order of the rows. */
  button?: { analyticsItem: string; params?: object };

  /**
   * Need not be unique: HOME, MAIN_TABS and THEME_TEST share `HOME_SCREEN`, so a page cannot be
   * found again from this name.
   */
  analyticsName: ValueOf<typeof SCREEN_NAMES>;
  /**
   * Absent on several rows, such as TERMS and ONBOARDING, so readers have to handle undefined.
   */
  detailedName?: ValueOf<typeof DETAILED_PAGE>;

  /** The colour behind the status bar, and that of the frame below it; white unless said. */
  band?: string;
  /**
   * Independent of `band`: HOME sets only a dark `band` and keeps a white frame, while LANDING
   * sets both to `dark`.
   */
  frame?: string;
  /**
   * Typed `true` and not boolean, so a row that shows the bar leaves the field out instead of
   * writing false.
   */
  hidesBar?: true;
  /** The tab whose button is lit on this page too. */
  lights?: string;
}

/**
 * Read once when the module loads, so the rows hold fixed colour strings.
 */
const { color, dark, main } = legacyColors;

/** The configuration of every page. A new page also needs its screen in a navigator. */
export const PAGES = {
  HOME: {
    route: 'home',
    tab: 'HomeTab',
    title: 'Home',
    button: { analyticsItem: 'HomeTab' },
    analyticsName: SCREEN_NAMES.HOME_SCREEN,
    detailedName: DETAILED_PAGE.HOME_SCREEN,
    band: dark,
  },
  RESULTS: {
    route: 'results',
    tab: 'ResultsTab',
    title: 'Search',
    button: { analyticsItem: 'search' },
    analyticsName: SCREEN_NAMES.RESULTS_SCREEN,
    detailedName: DETAILED_PAGE.SEARCH_RESULTS,
    band: main,
  },
  PROFILE: {
    route: 'profile',
    tab: 'ProfileTab',
    title: 'My Boats',
    button: { analyticsItem: 'ProfileTab' },
    analyticsName: SCREEN_NAMES.PROFILE_SCREEN,
    detailedName: DETAILED_PAGE.PROFILE_SCREEN,
    lights: 'ProfileTab',
  },
  FINANCE: {
    route: 'boatLoans',
    tab: 'FinanceTab',
    title: 'Finance',
    button: { analyticsItem: 'finance' },
    analyticsName: SCREEN_NAMES.FINANCE_SCREEN,
    detailedName: DETAILED_PAGE.FINANCE,
  },
  SELL: {
    route: 'sell',
    tab: 'SellTab',
    title: 'Sell',
    button: { analyticsItem: 'sell', params: { entry: FSBO_ENTRY.BOTTOM_NAVIGATION } },
    analyticsName: SCREEN_NAMES.FSBO_SCREEN,
    detailedName: DETAILED_PAGE.FSBO_SCREEN,
  },
  WEB_FSBO: {
    route: 'webFSBO',
    tab: 'WebFSBOTab',
    title: 'Web FSBO',
    analyticsName: SCREEN_NAMES.WEB_FSBO_SCREEN,
    hidesBar: true,
  },

  MAIN_TABS: { route: 'mainTabs', analyticsName: SCREEN_NAMES.HOME_SCREEN },
  LANDING: {
    route: 'landing',
    analyticsName: SCREEN_NAMES.LANDING_SCREEN,
    detailedName: DETAILED_PAGE.LANDING_SCREEN,
    band: dark,
    frame: dark,
    hidesBar: true,
  },
  ONBOARDING: {
    route: 'onboarding',
    analyticsName: SCREEN_NAMES.ONBOARDING_SCREEN,
    band: color.white,
    frame: color.white,
    hidesBar: true,
  },
  LOGIN: {
    route: 'login',
    analyticsName: SCREEN_NAMES.LOGIN_SCREEN,
    detailedName: DETAILED_PAGE.LOGIN_SCREEN,
    band: dark,
    frame: dark,
    hidesBar: true,
  },
  OAUTH_LOGIN: {
    route: 'oauth_login',
    analyticsName: SCREEN_NAMES.OAUTH_LOGIN_SCREEN,
    hidesBar: true,
  },
  OAUTH_LOGOUT: {
    route: 'oauth_logout',
    analyticsName: SCREEN_NAMES.OAUTH_LOGOUT_SCREEN,
    hidesBar: true,
  },
  TERMS: {
    route: 'terms',
    analyticsName: SCREEN_NAMES.TERMS_AND_CONDITIONS_SCREEN,
    hidesBar: true,
  },
  PRIVACY: { route: 'privacy', analyticsName: SCREEN_NAMES.PRIVACY_SCREEN, hidesBar: true },
  SINGLE_LISTING: {
    route: 'singlelisting',
    analyticsName: SCREEN_NAMES.SINGLE_LISTING_SCREEN,
    detailedName: DETAILED_PAGE.BOAT_DETAILS,
    hidesBar: true,
  },
  QUESTIONNAIRE: {
    route: 'questionnaire',
    analyticsName: SCREEN_NAMES.CONTACT_FORM_SCREEN,
    hidesBar: true,
  },
  THEME_TEST: { route: 'theme-test', analyticsName: SCREEN_NAMES.HOME_SCREEN },

  PROFILE_SAVED_BOATS: {
    route: 'profileSavedBoats',
    analyticsName: SCREEN_NAMES.PROFILE_SCREEN,
    detailedName: DETAILED_PAGE.SAVED_BOAT_LIST,
    lights: 'ProfileTab',
  },
  PROFILE_SAVED_SEARCHES: {
    route: 'profileSavedSearches',
    analyticsName: SCREEN_NAMES.PROFILE_SCREEN,
    detailedName: DETAILED_PAGE.SAVED_SEARCHES,
    lights: 'ProfileTab',
  },
  PROFILE_MESSAGES: {
    route: 'profileMessages',
    analyticsName: SCREEN_NAMES.MESSAGE_SCREEN,
    detailedName: DETAILED_PAGE.MESSAGE_SCREEN,
    lights: 'ProfileTab',
  },
  PROFILE_SELL: {
    route: 'profileSell',
    analyticsName: SCREEN_NAMES.FSBO_SCREEN,
    detailedName: DETAILED_PAGE.FSBO_SCREEN,
    lights: 'ProfileTab',
  },
  SAVED_SEARCH_RESULTS: {
    route: 'savedSearchResults',
    analyticsName: SCREEN_NAMES.SAVED_SEARCH_RESULTS_SCREEN,
    detailedName: DETAILED_PAGE.SAVED_SEARCH_RESULTS,
    lights: 'ProfileTab',
  },
  MESSAGE: {
    route: 'message',
    analyticsName: SCREEN_NAMES.MESSAGE_SCREEN,
    detailedName: DETAILED_PAGE.MESSAGE_SCREEN,
    lights: 'ProfileTab',
  },
  EDIT_LISTING: {
    route: 'editListing',
    analyticsName: SCREEN_NAMES.FSBO_SCREEN,
    detailedName: DETAILED_PAGE.FSBO_SCREEN,
    hidesBar: true,
  },
  MORE: { route: 'more', analyticsName: SCREEN_NAMES.MORE_PAGE },
  EDIT_PROFILE: {
    route: 'editprofile',
    analyticsName: SCREEN_NAMES.PROFILE_FORM_SCREEN,
    hidesBar: true,
  },
  CHANGE_PASSWORD: {
    route: 'changepassword',
    analyticsName: SCREEN_NAMES.PASSWORD_FORM_SCREEN,
    hidesBar: true,
  },
  SETTINGS: {
    route: 'settings',
    analyticsName: SCREEN_NAMES.SETTINGS_SCREEN,
    detailedName: DETAILED_PAGE.SETTINGS_SCREEN,
    hidesBar: true,
  },
  SUPPORT: { route: 'support', analyticsName: SCREEN_NAMES.PROFILE_SCREEN, hidesBar: true },
} as const satisfies Record<string, Page>;

/**
 * The literal type of the table. It is this exact because `as const satisfies` checks the rows
 * without widening them; an annotation with `Record<string, Page>` would turn each route below
 * into `string`.
 */
type Pages = typeof PAGES;
export type ScreenName = ValueOf<Pages>['route'];

/** What a page has to be opened with. */
export type PageParams = {
  /**
   * A key here makes the parameters compulsory in `navigate` and `openInMyBoats`:
   * `navigate(SCREENS.SINGLE_LISTING)` without a `boatId` does not compile. The key has to equal
   * the row's `route`, here 'singlelisting', since the lookup goes by that value.
   */
  singlelisting: { boatId: string; location?: string; listingType?: string };
  savedSearchResults: { savedsearchid: string };
  editListing: { listingId: string };
};
/**
 * The rows that have a `tab`, picked by shape: SELL with 'SellTab' is in, PROFILE_SELL is out
 * although it lights a tab's button.
 */
export type TabPage = Extract<ValueOf<Pages>, { tab: string }>;
export type TabName = TabPage['tab'];

/**
 * The annotation widens each row to `Page`, so that `tab` can be read on all of them; in the
 * literal types it is missing from the rows without a tab.
 */
const rows: [string, Page][] = Object.entries(PAGES);

/** Route names, by page. */
export const SCREENS = Object.fromEntries(rows.map(([name, { route }]) => [name, route])) as {
  /**
   * `Object.fromEntries` loses the link between key and value, so the cast restores it:
   * `SCREENS.FINANCE` has the type 'boatLoans'. The compiler does not check this against the
   * expression above, so the two have to change together.
   */
  readonly [Name in keyof Pages]: Pages[Name]['route'];
};

/** Routes of the bottom tabs, by page. */
export const TAB_NAMES = Object.fromEntries(
  rows.flatMap(([name, { tab }]) => (tab ? [[name, tab]] : [])),
) as {
  /**
   * Mapping a key to `never` drops it, which mirrors the `flatMap` above: it returns an empty list
   * for a row without a tab. So `TAB_NAMES.WEB_FSBO` is 'WebFSBOTab', and `TAB_NAMES.LOGIN` does
   * not compile.
   */
  readonly [Name in keyof Pages as Pages[Name] extends TabPage ? Name : never]: Extract<
    Pages[Name],
    TabPage
  >['tab'];
};

/** The page that a route shows; a tab's route shows the page of its row. */
export const pageOf = (route: string): (Page & { route: ScreenName }) | undefined =>
  Object.values(PAGES).find((page: Page) => page.route === route || page.tab === route);
