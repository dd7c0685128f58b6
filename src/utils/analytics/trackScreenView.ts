import type { ScreenName } from '@/navigation/pages';
import { crashReports } from '@/platform/crashReports';
import {
  DEVICE_TYPE,
  FIREBASE_EVENTS,
  IS_LOGGED_IN,
  PORTAL,
  SITE_TYPE,
} from '@/shared/constants/analytics';

import { loggers } from '../logging';
import { logEvent, logScreenView } from './events';
import { mapRouteToPageName, mapRouteToScreenName } from './pages';
import { generateAnalyticsTimestamp } from './timestamp';
import { withoutAbsent } from './withoutAbsent';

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
  const pageView = withoutAbsent({
    page_location: page,
    page_title: title,
    page_path: title,
    detailed_page_name: mapRouteToPageName(page),
    portal: PORTAL.QUAYMART,
    site_type: SITE_TYPE.APP,
    platform: 'android',
    device_type: DEVICE_TYPE.MOBILE,
    qm_is_logged_in: isLoggedIn ? IS_LOGGED_IN.TRUE : IS_LOGGED_IN.FALSE,
    timestamp: generateAnalyticsTimestamp(),
    ...reportableParams(params),
  });
  try {
    await Promise.all([logEvent(FIREBASE_EVENTS.PAGE_VIEW, pageView), logScreenView(title)]);
  } catch (failure) {
    loggers.firebase.error(
      `Error logging event in withFirebaseAnalytics wrapper ~ error: ${failure}`,
    );
  }
}
