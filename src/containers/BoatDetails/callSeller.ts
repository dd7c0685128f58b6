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

const describeCall = ({ id, ownerId }: BoatDetailsApiRecord) => ({
  action_type: ACTION_TYPE.CLICK_TO_CALL,
  listing_id: String(id),
  product_category: 'boat',
  seller_id: String(ownerId ?? ''),
});

/** Tells analytics that a seller is called, and from which place of the page. */
export const reportPhoneLead = (
  boat: BoatDetailsApiRecord,
  page_location: (typeof PAGE_LOCATION)[keyof typeof PAGE_LOCATION],
) =>
  sendEvent(FIREBASE_EVENTS.PHONE_LEAD, {
    detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
    page_location,
    ...describeCall(boat),
  });

/** Opens the dialler. On a device without one, the error is only logged. */
export const callSeller = async (boat: BoatDetailsApiRecord): Promise<void> => {
  try {
    reportPhoneLead(boat, PAGE_LOCATION.STICKY_BUTTONS);
    branchEvents.trackPurchaseEvent(describeCall(boat));
    await links.open(`tel:${getPhoneDigitsForCall(boat.phone)}`);
  } catch (error) {
    loggers.utils.error('Unable to submit call with error:', error);
  }
};
