import { isAvailableAsync, requestReview } from 'expo-store-review';

import { links } from '@/platform/links';
import { setting } from '@/platform/settings';

import type { StoreRating } from './types';

export const storeRating: StoreRating = {
  requestReview: async () => {
    if (!(await isAvailableAsync())) return false;
    await requestReview();
    return true;
  },
  openStorePage: () => links.open(setting('STORE_PAGE_URL')),
};
export type * from './types';
