import { hasRefused } from '@/platform/consent/refusals';
import { unlessRefused } from '@/platform/consent/unlessRefused';

import { analytics as service } from './service';
import type { Analytics } from './types';

const { logEvent, logScreenView, logSignUp, logCampaignDetails, releaseGate } = service;
const { setUserId, setUserProperty, setDefaultEventParameters } = service;

// By their names: whoever adds one decides whether a refusal stops it.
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
