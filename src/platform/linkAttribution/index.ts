import { unlessRefused } from '@/platform/consent/unlessRefused';

import { linkAttribution as service } from './service';
import type { LinkAttribution } from './types';

const { subscribe, getLatestReferringParams, logStandardEvent } = service;

// Listed one by one, so that each new function needs a decision on whether it requires consent.
export const linkAttribution: LinkAttribution = {
  subscribe,
  getLatestReferringParams,
  ...unlessRefused('marketing', { logStandardEvent }),
};
export type * from './types';
