import { hasRefused } from '@/platform/consent/refusals';
import { unlessRefused } from '@/platform/consent/unlessRefused';

import { analytics as service } from './service';
import type { Analytics } from './types';

const { logEvent, logScreenView, logSignUp, logCampaignDetails, releaseGate } = service;

export const analytics: Analytics = {
  ...service,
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
