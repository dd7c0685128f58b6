/*
 * Sends the page's analytics from two separate effects: one follows the section and the user's
 * guest state, the other waits for the liked boats and reports them a single time per mount.
 */
import { useEffect, useRef } from 'react';

import { pageOf } from '@/navigation';
import { useLikedBoats } from '@/queries/boats';
import { useIsGuest } from '@/store/hooks';
import {
  describePage,
  describeUser,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  LISTING_LOCATIONS,
  logNavigationEvent,
  NAVIGATION_MENU,
  SCREEN_NAMES,
  sendEvent,
} from '@/utils/analytics';
import { buildBoatProductFirebase } from '@/utils/analytics/analyticsDetails';

import { SECTIONS, useSection } from './sections';

/** Reports each section that is opened, and once the liked boats. */
export const useMyBoatsAnalytics = (): void => {
  const { section } = useSection();
  const isGuest = useIsGuest();
  const { data: liked } = useLikedBoats();
  // A ref, because setting it must not cause a render.
  const hasReportedBoats = useRef(false);

  useEffect(() => {
    const { route, analyticsItem } = SECTIONS[section];
    // The saved searches, for example, give '/profile/saved'. Both events below carry this
    // location.
    const location = `/profile/${section}`;
    logNavigationEvent(analyticsItem, location, NAVIGATION_MENU.MYBOATS_MENU);
    sendEvent(FIREBASE_EVENTS.PAGE_VIEW, {
      ...describePage(location, SCREEN_NAMES.PROFILE_SCREEN, pageOf(route)?.detailedName),
      ...describeUser(!isGuest),
    });
  }, [section, isGuest]);

  useEffect(() => {
    // The query gives new data after a refetch or a new order, and the flag keeps those from being
    // reported again. An empty or unloaded list does not set it, so the first boats to appear
    // later still count.
    if (hasReportedBoats.current || !liked?.boats.length) return;
    hasReportedBoats.current = true;
    sendEvent(FIREBASE_EVENTS.VIEW_ITEM_LIST, {
      detailed_page_name: DETAILED_PAGE.PROFILE_SCREEN,
      item_list_name: LISTING_LOCATIONS.SAVED_SEARCH_SCREEN,
      items: liked.boats.map(buildBoatProductFirebase),
    });
  }, [liked]);
};
