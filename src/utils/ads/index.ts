export { getSpotlightAdTag, placeSpotlightAds } from './placeSpotlightAds';
export {
  executeTrackingAction,
  trackSpotlightAdClick,
  trackSpotlightAdReceipt,
  trackSpotlightAdViewport,
} from './trackSpotlightAd';
export type * from './types';
