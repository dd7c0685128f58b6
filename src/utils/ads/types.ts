import type { SPOTLIGHT_AD_ACTIONS } from '@/shared/constants/spotlightAds';

import type { ListingSummary } from '../boatListing/types';

export type SpotlightAdActionName =
  (typeof SPOTLIGHT_AD_ACTIONS)[keyof typeof SPOTLIGHT_AD_ACTIONS];

/** An address to call when something happens to the ad. */
export type SpotlightAdAction = { action: SpotlightAdActionName; url: string };

/** A listing that is shown as an ad. */
export type SpotlightAd = ListingSummary & { actions?: SpotlightAdAction[] };
