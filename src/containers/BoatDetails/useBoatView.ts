import { useEffect, useRef } from 'react';

import { DEFAULT_CURRENCY } from '@/constants/units';
import { adEvents } from '@/platform/adEvents';
import { useAppDispatch } from '@/store/hooks';
import { updateTracking } from '@/store/slices/app';
import { saveRecentBoat } from '@/store/slices/recentBoats';
import { DETAILED_PAGE, FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { buildBoatProductFirebase } from '@/utils/analytics/analyticsDetails';
import type { BoatDetailsApiRecord } from '@/utils/boats/types';

interface Options {
  boat?: BoatDetailsApiRecord;
  isPlaceholderData: boolean;
}

/** Records that the user looks at a boat; it counts once for each opening of the page. */
export const useBoatView = ({ boat, isPlaceholderData }: Options): void => {
  const dispatch = useAppDispatch();
  const isCounted = useRef(false);

  useEffect(() => {
    // Skip the placeholder data from the list card, or the view would be reported twice.
    if (!boat || isPlaceholderData) return;
    const id = String(boat.id);
    sendEvent(FIREBASE_EVENTS.VIEW_ITEM, {
      detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
      listing_id: id,
      items: [buildBoatProductFirebase(boat)],
    });
    adEvents
      .logEvent('fb_mobile_content_view', {
        fb_content_id: id,
        fb_content_type: 'product',
        fb_currency: DEFAULT_CURRENCY,
      })
      .catch(() => {});
  }, [boat, isPlaceholderData]);

  useEffect(() => {
    if (!boat || isPlaceholderData) return;
    if (!isCounted.current) void dispatch(updateTracking('viewBoat'));
    isCounted.current = true;
    void dispatch(saveRecentBoat(boat));
  }, [boat, isPlaceholderData, dispatch]);
};
