import { consent } from '@/platform/consent';
import { setting } from '@/platform/settings';

import { loggers } from '../logging';

/** The purposes as the consent service's notice names them. */
type Purpose = 'analytics' | 'marketing' | 'functional';

const logger = loggers.consentManager;

const hasChosen = async (): Promise<boolean> =>
  Object.keys((await consent.getUserStatus()).purposes).length > 0;

/** Agrees where no law asks for consent, else shows the notice to whoever has still to answer. */
const initialize = async (): Promise<void> => {
  await consent.initialise(setting('CONSENT_API_KEY'), setting('CONSENT_NOTICE_ID'));
  await new Promise<void>((resolve) => consent.onReady(resolve));
  const [regulation, isMissing] = await Promise.all([
    consent.getRegulation(),
    consent.shouldCollectStatus(),
  ]);
  logger.info(`DidomiManager: applicable regulation on initialization - ${regulation}`);
  logger.info(`DidomiManager: should user status be collected - ${isMissing}`);
  if (regulation !== 'none') {
    if (isMissing) await consent.setUpInterface();
  } else if (!(await hasChosen())) {
    // What the user has refused since stays refused.
    await consent.agreeToAll();
  }
};

/** What cannot be read counts as not granted. */
const isGranted = async (purpose: Purpose): Promise<boolean> => {
  try {
    const { purposes } = await consent.getUserStatus();
    logger.info(`DidomiManager: current purposes - ${JSON.stringify(purposes, null, 2)}`);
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
  getAnalyticsConsent: () => isGranted('analytics'),
  getMarketingConsent: () => isGranted('marketing'),
  getFunctionalConsent: () => isGranted('functional'),
};
