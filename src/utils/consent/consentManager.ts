/*
 * Puts the platform's consent service into the form ConsentProvider needs: it starts the service,
 * passes the dialogs and the change subscription straight through, and reduces the user's status
 * to a yes or no for each purpose.
 */
import { consent, type Purpose } from '@/platform/consent';

import { loggers } from '../logging';

const logger = loggers.consentManager;

/**
 * Catches nothing: a failed start rejects, and followConsent logs it.
 */
const initialize = async (): Promise<void> => {
  const { regulation, isMissing } = await consent.start();
  logger.info(`DidomiManager: applicable regulation on initialization - ${regulation}`);
  logger.info(`DidomiManager: should user status be collected - ${isMissing}`);
};

/** What cannot be read counts as not granted. */
const isGranted = async (purpose: Purpose): Promise<boolean> => {
  try {
    const { purposes } = await consent.getUserStatus();
    logger.info(`DidomiManager: current purposes - ${JSON.stringify(purposes, null, 2)}`);
    // A purpose that the status does not list counts as refused.
    return purposes[purpose]?.enabled ?? false;
  } catch (error) {
    logger.warn(`DidomiManager: failed to get consent status for purpose ${purpose}`, error);
    return false;
  }
};

export const ConsentManager = {
  initialize,
  showNotice: consent.showNotice,
  showPreferences: consent.showPreferences,
  onConsentChanged: consent.onChanged,
  // Nothing is cached; each getter asks for the status again, so it reflects a choice just
  // changed.
  getAnalyticsConsent: () => isGranted('analytics'),
  getMarketingConsent: () => isGranted('marketing'),
  getFunctionalConsent: () => isGranted('functional'),
};
