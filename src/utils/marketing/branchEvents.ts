/*
 * Reports standard events to the link attribution service and logs how each went. The helpers
 * built by `sender` and `senderOf` fix an event name and pass through `trackEvent`, which turns a
 * failure into a warning.
 */
import { linkAttribution } from '@/platform/linkAttribution';

import { loggers } from '../logging';

type CustomData = Record<string, string>;
type BranchEvent = { eventName: string; params?: { customData: CustomData } };

const trackEvent = async ({ eventName, params }: BranchEvent): Promise<void> => {
  try {
    await linkAttribution.logStandardEvent(eventName, params);
    const details = params ? `with params: ${JSON.stringify(params)}` : '';
    loggers.branch.info(`Tracking ${eventName} event ${details}`);
  } catch (error) {
    // A warning, not an error, so a refused event does not become a crash report.
    loggers.branch.warn(`Error tracking ${eventName} event with error: ${error}`);
  }
};

/**
 * The promise can be dropped with `void` because `trackEvent` catches the service's rejections
 * itself.
 */
const sender = (eventName: string) => () => void trackEvent({ eventName });
const senderOf = (eventName: string) => (customData: CustomData) =>
  void trackEvent({ eventName, params: { customData } });

/** The standard events of the link service. None waits, none fails. */
export const branchEvents = {
  trackEvent,
  trackPurchaseEvent: senderOf('INITIATE_PURCHASE'),
  trackUserLoginEvent: senderOf('LOGIN'),
  trackSaveSearchEvent: sender('SUBSCRIBE'),
  completeRegistrationEvent: sender('COMPLETE_REGISTRATION'),
  trackSaveBoatEvent: senderOf('ADD_TO_WISHLIST'),
  trackShareBoatEvent: senderOf('SHARE'),
};
