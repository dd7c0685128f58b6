import { FIREBASE_EVENTS } from '@/constants/analytics';
import { pageOf, PAGES, SCREENS, type ScreenName } from '@/navigation/pages';
import { crashReports } from '@/platform/crashReports';

import { LOGGER, loggers } from '../logging';
import { describePage, describeUser, logEvent, logScreenView } from './events';

/** The page a route shows: a tab route stands for the page of its tab. */
export function normalizeRouteName(route: string): ScreenName {
  const page = pageOf(route);
  if (!page) throw new Error(`Unknown route name: ${route}`);
  return page.route;
}

function mapRouteToScreenName(page: ScreenName) {
  if (page === SCREENS.MAIN_TABS) {
    LOGGER.error(
      '[Analytics] MAIN_TABS detected in analytics tracking. This should not happen - getCurrentRoute() should return the active tab screen instead. Defaulting to HOME_SCREEN but this indicates a navigation tracking bug.',
    );
  }
  return pageOf(page)?.analyticsName ?? PAGES.HOME.analyticsName;
}

/** The detailed page name for analytics; undefined for tab routes. */
export const mapRouteToPageName = (name: string) => {
  const page = pageOf(name);
  return page?.route === name ? page.detailedName : undefined;
};

// Routes also carry functions and whole records with people's names.
const reportableParams = (params: object) =>
  Object.fromEntries(
    Object.entries(params).filter(
      ([name, value]) => name !== 'email' && ['string', 'number', 'boolean'].includes(typeof value),
    ),
  );

/** Reports a page with its route's plain parameters. Always completes. */
export async function trackScreenView(page: ScreenName, isLoggedIn: boolean, params: object = {}) {
  const title = mapRouteToScreenName(page);
  crashReports.log(`Rendering ${title} Screen`).catch(() => {});
  const pageView = {
    ...describePage(page, title, mapRouteToPageName(page)),
    ...describeUser(isLoggedIn),
    ...reportableParams(params),
  };
  try {
    await Promise.all([logEvent(FIREBASE_EVENTS.PAGE_VIEW, pageView), logScreenView(title)]);
  } catch (failure) {
    loggers.firebase.error(
      `Error logging event in withFirebaseAnalytics wrapper ~ error: ${failure}`,
    );
  }
}
