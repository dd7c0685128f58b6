import { links } from '@/platform/links';
import { setting } from '@/platform/settings';
import { recorded } from '@/platform/standIn';

import type { StoreRating } from './types';

export const storeRating: StoreRating = recorded('device.storeRating', {
  requestReview: async () => true,
  openStorePage: () => links.open(setting('STORE_PAGE_URL')),
});
export type * from './types';
