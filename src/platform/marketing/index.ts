import { hasRefused } from '@/platform/consent/refusals';
import { unlessRefused } from '@/platform/consent/unlessRefused';

import { marketing as service } from './service';
import type { Marketing } from './types';

const { trackEvent, updateUser } = service;
const { initialise, setEmail, getEmail, disableDevice, getLastPushPayload } = service;
const { getInAppMessages, markRead, removeMessage, openTrackedLink } = service;

// Listed one by one, so that each new function needs a decision on whether it requires consent.
export const marketing: Marketing = {
  initialise,
  setEmail,
  getEmail,
  disableDevice,
  getLastPushPayload,
  getInAppMessages,
  markRead,
  removeMessage,
  openTrackedLink,
  ...unlessRefused('marketing', { trackEvent, updateUser }),
  getDeviceId: async () => (hasRefused('marketing') ? '' : service.getDeviceId()),
};
export type * from './types';
