import { setting } from '@/platform/settings';

import { hasRefusedAny, keepChoices } from './refusals';
import { consent as service } from './service';

let running: Promise<{ regulation: string; isMissing: boolean }> | undefined;
let hasEnded = false;

const followChoices = async () => keepChoices((await service.getUserStatus()).purposes);
service.onChanged(() => {
  // A change reported while the service starts was not made by the user.
  if (!running) followChoices().catch(() => {});
});

const run = async () => {
  await service.initialise(setting('CONSENT_API_KEY'), setting('CONSENT_NOTICE_ID'));
  const [regulation, isMissing, { purposes }] = await Promise.all([
    service.getRegulation(),
    service.shouldCollectStatus(),
    service.getUserStatus(),
  ]);
  // An enabled purpose may be the service's default, so a start adds refusals but never lifts one.
  const listed = Object.entries(purposes);
  await keepChoices(Object.fromEntries(listed.filter(([, { enabled }]) => !enabled)));
  if (regulation !== 'none') {
    if (isMissing) await service.setUpInterface();
  } else if (listed.length === 0 && !hasRefusedAny()) {
    await service.agreeToAll();
  }
  return { regulation, isMissing };
};

/**
 * Starts the consent service. Where a law requires consent, it shows the notice if the user has not
 * answered yet. Elsewhere it agrees to all purposes, unless the user has made a choice.
 */
export const start = () => {
  running ??= run().finally(() => {
    running = undefined;
    hasEnded = true;
  });
  return running;
};

/**
 * Resolves when the service has started (and shown its notice, if one is due) or failed to start.
 * After that it returns undefined, so that callers need not wait.
 */
export const untilAsked = () => (hasEnded ? undefined : start().catch(() => {}));
