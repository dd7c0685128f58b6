import { isAvailableAsync, requestReview } from 'expo-store-review';

import { openStorePage } from './storePage';
import type { StoreRating } from './types';

export const storeRating: StoreRating = {
  requestReview: async () => {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  },
  openStorePage,
};
export type * from './types';
