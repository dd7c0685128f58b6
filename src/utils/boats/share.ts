/*
 * Shares a boat through the system sheet and then reports the share twice, to branchEvents and to
 * the analytics events. Both reports use the id as text, and the second adds the channel, read
 * from the activity that the sheet returns.
 */
import { share } from '@/platform/shareSheet';

import { DETAILED_PAGE, FIREBASE_EVENTS, sendEvent } from '../analytics';
import { loggers } from '../logging';
import { branchEvents } from '../marketing/branchEvents';
import { formatBoatProductName } from './texts';

import type { BoatDetailsApiRecord } from './types';

const OTHER_CHANNEL = 'other';
/**
 * Tested against the channel in lower case, so "undefined.Target" after the slash also ends as
 * 'other'.
 */
const MISSING_VALUES = /undefined|null/;

/** "com.example.chat/com.example.chat.ui.ShareActivity" names the channel "com.example.chat.ui". */
export const getChannelFromMessage = (message?: string | null): string => {
  // The m flag lets any single line match, so "Copied\na/b.c" yields "b".
  const channel = message?.match(/^.*\/(.+)\..+/m)?.[1]?.toLowerCase();
  return !channel || MISSING_VALUES.test(channel) ? OTHER_CHANNEL : channel;
};

type SharedBoat = Pick<BoatDetailsApiRecord, 'id' | 'make' | 'model' | 'year' | 'shareLink'>;

/** Opens the share sheet and reports where the boat went. Never fails. */
export const handleOnPressShare = async (boat: SharedBoat): Promise<void> => {
  const { id, make = '', shareLink = '' } = boat;
  try {
    const { action, activityType } = await share({
      message: `Look at this awesome ${make} I found on Quaymart! ${shareLink}`,
      title: 'Wow, did you see that?',
    });
    // Any other outcome, such as a closed sheet, ends here without an event.
    if (action !== 'sharedAction') return;

    const sku = String(id);
    branchEvents.trackShareBoatEvent({
      product_brand: make,
      product_name: formatBoatProductName(boat),
      sku,
    });
    sendEvent(FIREBASE_EVENTS.SHARE, {
      detailed_page_name: DETAILED_PAGE.BOAT_DETAILS,
      listing_id: sku,
      method: getChannelFromMessage(activityType),
    });
  } catch (error) {
    loggers.utils.error('Error sharing boat with error: ', error);
  }
};
