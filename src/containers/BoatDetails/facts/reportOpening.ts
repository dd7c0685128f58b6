import { DETAILED_PAGE, FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';

/** Reports to analytics that the user expanded a section of a boat's details. */
export const reportOpening = (id: number | string, title: string) =>
  sendEvent(FIREBASE_EVENTS.LISTING_DETAILS_EXPANDED, {
    detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
    action_type: 'tab navigation',
    action_label: title.toLowerCase(),
    listing_id: String(id),
  });
