import { hasRefused, onRefusal } from '@/platform/consent/refusals';
import { unlessRefused } from '@/platform/consent/unlessRefused';

import { adEvents as service } from './service';
import type { AdEvents } from './types';

let isTrackingAllowed = false;
const applyTracking = () =>
  service.setAdvertiserTracking(isTrackingAllowed && !hasRefused('marketing'));
onRefusal('marketing', () => {
  if (isTrackingAllowed) applyTracking().catch(() => {});
});

export const adEvents: AdEvents = {
  setAdvertiserTracking: (isOn) => {
    isTrackingAllowed = isOn;
    return applyTracking();
  },
  ...unlessRefused('marketing', { logEvent: service.logEvent }),
};
export type * from './types';
