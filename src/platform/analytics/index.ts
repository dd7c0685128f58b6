import { hasRefused } from '@/platform/consent/refusals';
import { unlessRefused } from '@/platform/consent/unlessRefused';

import { analytics as service } from './service';
import type { Analytics } from './types';

const { logEvent, logScreenView, logSignUp, logCampaignDetails, releaseGate } = service;
const { setUserId, setUserProperty, setDefaultEventParameters } = service;

// Listed one by one, so that each new function needs a decision on whether it requires consent.
export const analytics: Analytics = {
  setUserId,
  setUserProperty,
  setDefaultEventParameters,
  ...unlessRefused('analytics', {
    logEvent,
    logScreenView,
    logSignUp,
    logCampaignDetails,
    releaseGate,
  }),
  getAppInstanceId: async () => (hasRefused('analytics') ? '' : service.getAppInstanceId()),
};
export type * from './types';
