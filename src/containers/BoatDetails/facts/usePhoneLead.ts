import { useCallback } from 'react';

import {
  ACTION_TYPE,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  PAGE_LOCATION,
  sendEvent,
} from '@/utils/analytics';
import type { BoatDetailsApiRecord } from '@/utils/boats/types';

/** Tells analytics that the seller is called from the body. */
export const usePhoneLead = ({ id, ownerId }: BoatDetailsApiRecord) =>
  useCallback(
    () =>
      sendEvent(FIREBASE_EVENTS.PHONE_LEAD, {
        detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
        page_location: PAGE_LOCATION.LISTED_BY,
        action_type: ACTION_TYPE.CLICK_TO_CALL,
        listing_id: String(id),
        product_category: 'boat',
        seller_id: String(ownerId ?? ''),
      }),
    [id, ownerId],
  );
