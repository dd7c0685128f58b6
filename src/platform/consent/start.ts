import { setting } from '@/platform/settings';

import { keepChoices } from './refusals';
import { consent as service } from './service';

let running: Promise<{ regulation: string; isMissing: boolean }> | undefined;
let hasEnded = false;

const followChoices = async () => keepChoices((await service.getUserStatus()).purposes);
service.onChanged(() => void followChoices().catch(() => {}));

const run = async () => {
  await service.initialise(setting('CONSENT_API_KEY'), setting('CONSENT_NOTICE_ID'));
  const [regulation, isMissing, { purposes }] = await Promise.all([
    service.getRegulation(),
    service.shouldCollectStatus(),
    service.getUserStatus(),
  ]);
  await keepChoices(purposes);
  if (regulation !== 'none') {
    if (isMissing) await service.setUpInterface();
  } else if (Object.keys(purposes).length === 0) {
    // What the user has refused since stays refused.
    await service.agreeToAll();
  }
  return { regulation, isMissing };
};

/** Agrees where no law asks for consent, else shows the notice to whoever has still to answer. */
export const start = () => {
  running ??= run().finally(() => {
    running = undefined;
    hasEnded = true;
  });
  return running;
};

/** Nothing once whoever has to be asked sees the notice, or the service could not be reached. */
export const untilAsked = () => (hasEnded ? undefined : start().catch(() => {}));
