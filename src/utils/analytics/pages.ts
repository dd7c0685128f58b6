import { pageOf, PAGES, SCREENS, type ScreenName } from '@/navigation/pages';

import { LOGGER } from '../logging';

/** The page a route shows: a tab route stands for the page of its tab. */
export function normalizeRouteName(route: string): ScreenName {
  const page = pageOf(route);
  if (!page) throw new Error(`Unknown route name: ${route}`);
  return page.route;
}

export function mapRouteToScreenName(page: ScreenName) {
  if (page === SCREENS.MAIN_TABS) {
    LOGGER.error(
      '[Analytics] MAIN_TABS detected in analytics tracking. This should not happen - getCurrentRoute() should return the active tab screen instead. Defaulting to HOME_SCREEN but this indicates a navigation tracking bug.',
    );
  }
  return pageOf(page)?.analyticsName ?? PAGES.HOME.analyticsName;
}

/** Tab routes have none of their own. */
export const mapRouteToPageName = (name: string) => {
  const page = pageOf(name);
  return page?.route === name ? page.detailedName : undefined;
};
