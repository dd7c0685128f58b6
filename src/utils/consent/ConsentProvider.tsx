/*
 * Tells React components what the user has agreed to. ConsentProvider begins with nothing granted;
 * its effect runs followConsent, which initializes ConsentManager, subscribes to changes and then
 * reads the three flags. A later change makes it read all three again. Flags and dialog functions
 * reach components through the context that useConsent reads. If initialization fails, the flags
 * stay false and the error is logged.
 */
import { createContext, useContext, useEffect, useMemo, useState } from 'react';
import type { PropsWithChildren } from 'react';

import { loggers } from '../logging';
import { ConsentManager } from './consentManager';

const NOTHING_GRANTED = {
  isAnalyticsConsentGranted: false,
  isMarketingConsentGranted: false,
  isFunctionalConsentGranted: false,
};

type ConsentFlags = typeof NOTHING_GRANTED;
type ConsentValue = ConsentFlags & Pick<typeof ConsentManager, 'showNotice' | 'showPreferences'>;

const logger = loggers.consentManager;

const readFlags = async (): Promise<ConsentFlags> => ({
  isAnalyticsConsentGranted: await ConsentManager.getAnalyticsConsent(),
  isMarketingConsentGranted: await ConsentManager.getMarketingConsent(),
  isFunctionalConsentGranted: await ConsentManager.getFunctionalConsent(),
});

/** Subscribes to the consent service; returns the unsubscribe function. */
const followConsent = (setFlags: (flags: ConsentFlags) => void): (() => void) => {
  // Covers an unmount while a promise is still pending, which unsubscribing alone cannot stop.
  let isStopped = false;
  // Does nothing at first, so that the cleanup can call it before there is a subscription.
  let unsubscribe = () => {};

  const update = async () => {
    const flags = await readFlags();
    if (!isStopped) setFlags(flags);
    return flags;
  };
  const start = async () => {
    await ConsentManager.initialize();
    // The cleanup may already have run with the empty function; subscribing now would leave a
    // listener that nothing removes.
    if (isStopped) return;
    // Subscribes before the first reading, so a change made during that reading is not missed. The
    // event only triggers a fresh reading; its content is not used.
    unsubscribe = ConsentManager.onConsentChanged(() => void update());
    const granted = await update();
    logger.info(
      `ConsentProvider: initial consent status - analytics: ${granted.isAnalyticsConsentGranted}, marketing: ${granted.isMarketingConsentGranted}, functional: ${granted.isFunctionalConsentGranted}`,
    );
  };

  logger.info('ConsentProvider: mounting and initializing consent manager');
  logger.info('ConsentProvider: initializing consent manager');
  start().catch((error: unknown) =>
    logger.warn('ConsentProvider: initialization failed, defaulting to no consent', error),
  );
  return () => {
    isStopped = true;
    unsubscribe();
  };
};

const ConsentContext = createContext<ConsentValue | null>(null);

/** The words of the notices are in `src/platform/consent/`. */
export const useConsent = (): ConsentValue => {
  const value = useContext(ConsentContext);
  if (!value) throw new Error('useConsent must be used within ConsentProvider');
  return value;
};

/** Starts the consent service and offers what the user has agreed to. */
export const ConsentProvider = ({ children }: PropsWithChildren) => {
  const [flags, setFlags] = useState(NOTHING_GRANTED);
  // The empty list starts the service once per mount, and the function returned by followConsent
  // is the effect's cleanup.
  useEffect(() => followConsent(setFlags), []);

  // Keeps the same object until flags changes, so a render of the provider alone does not render
  // every component that uses the context.
  const value = useMemo(() => {
    const { showNotice, showPreferences } = ConsentManager;
    return { ...flags, showNotice, showPreferences };
  }, [flags]);
  return <ConsentContext.Provider value={value}>{children}</ConsentContext.Provider>;
};
