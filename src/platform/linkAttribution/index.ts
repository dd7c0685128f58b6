import { unlessRefused } from '@/platform/consent/unlessRefused';

import { linkAttribution as service } from './service';
import type { LinkAttribution } from './types';

const { subscribe, getLatestReferringParams, logStandardEvent } = service;

// By their names: whoever adds one decides whether a refusal stops it.
export const linkAttribution: LinkAttribution = {
  subscribe,
  getLatestReferringParams,
  ...unlessRefused('marketing', { logStandardEvent }),
};
export type * from './types';
