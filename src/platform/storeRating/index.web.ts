import { recorded } from '@/platform/standIn';

import { openStorePage } from './storePage';
import type { StoreRating } from './types';

export const storeRating: StoreRating = recorded('device.storeRating', {
  requestReview: async () => true,
  openStorePage,
});
export type * from './types';
