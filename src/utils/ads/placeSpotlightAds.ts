import { CARD_TAGS } from '@/shared/constants/listingCard';

import type { ListingSummary } from '../boatListing/types';

import type { SpotlightAd } from './types';

/** What a result list shows: promoted listings first, one ad behind the first of them. */
export const placeSpotlightAds = (
  records: readonly ListingSummary[],
  sponsored: readonly ListingSummary[],
  [ad]: readonly SpotlightAd[] = [],
): SpotlightAd[] => {
  if (!ad) return [...sponsored, ...records];
  if (records.length === 0 && sponsored.length === 0) return [];
  const [first, ...others] = sponsored;
  return [...(first ? [first] : []), { ...ad, sponsored: true }, ...others, ...records];
};

export const getSpotlightAdTag = (_ad: SpotlightAd): string => CARD_TAGS.FEATURED;
