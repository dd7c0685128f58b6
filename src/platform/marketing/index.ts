import { hasRefused } from '@/platform/consent/refusals';
import { unlessRefused } from '@/platform/consent/unlessRefused';

import { marketing as service } from './service';
import type { Marketing } from './types';

const { trackEvent, updateUser } = service;

export const marketing: Marketing = {
  ...service,
  ...unlessRefused('marketing', { trackEvent, updateUser }),
  getDeviceId: async () => (hasRefused('marketing') ? '' : service.getDeviceId()),
};
export type * from './types';
