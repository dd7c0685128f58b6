import { links } from '@/platform/links';
import {
  ACTION_TYPE,
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  PAGE_LOCATION,
  sendEvent,
} from '@/utils/analytics';
import type { BoatDetailsApiRecord } from '@/utils/boats/types';
import { getPhoneDigitsForCall } from '@/utils/contactDetails';
import { loggers } from '@/utils/logging';
import { branchEvents } from '@/utils/marketing/branchEvents';

import { ERROR_MESSAGE } from './constants';

/** Opens the dialler. A device that has none leaves a record, and the page as it is. */
export const callSeller = async ({ id, ownerId, phone }: BoatDetailsApiRecord): Promise<void> => {
  const call = {
    action_type: ACTION_TYPE.CLICK_TO_CALL,
    listing_id: String(id),
    product_category: 'boat',
    seller_id: String(ownerId ?? ''),
  };
  try {
    sendEvent(FIREBASE_EVENTS.PHONE_LEAD, {
      detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
      page_location: PAGE_LOCATION.STICKY_BUTTONS,
      ...call,
    });
    branchEvents.trackPurchaseEvent(call);
    await links.open(`tel:${getPhoneDigitsForCall(phone)}`);
  } catch (error) {
    loggers.utils.error(ERROR_MESSAGE, error);
  }
};
