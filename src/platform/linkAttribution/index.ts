import { unlessRefused } from '@/platform/consent/unlessRefused';

import { linkAttribution as service } from './service';
import type { LinkAttribution } from './types';

export const linkAttribution: LinkAttribution = {
  ...service,
  ...unlessRefused('marketing', { logStandardEvent: service.logStandardEvent }),
};
export type * from './types';
