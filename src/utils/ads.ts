import { CARD_TAGS } from './boats/tags';
import type { ListingSummary } from './boats/types';
import { LOGGER } from './logging';

const SPOTLIGHT_AD_ACTIONS = {
  ON_RECEIPT: 'onreceipt',
  ON_VIEWPORT: 'onviewport',
  ON_CLICK: 'onclick',
} as const;

const TIMEOUT_MS = 5000;
const TRACKING_FAILED = 'Spotlight ad tracking failed';

type SpotlightAdActionName = (typeof SPOTLIGHT_AD_ACTIONS)[keyof typeof SPOTLIGHT_AD_ACTIONS];

/** An address to call when something happens to the ad. */
type SpotlightAdAction = { action: SpotlightAdActionName; url: string };

/** A listing that is shown as an ad. */
export type SpotlightAd = ListingSummary & { actions?: SpotlightAdAction[] };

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

const describe = (error: unknown) =>
  error instanceof Error && error.name === 'AbortError'
    ? { error: 'Request timeout', timeout: TIMEOUT_MS }
    : { error };

/** Calls the address as it came, outside the app's client: ad servers get no key and no token. */
const executeTrackingAction = async ({ action, url }: SpotlightAdAction): Promise<void> => {
  const aborter = new AbortController();
  const timer = setTimeout(() => aborter.abort(), TIMEOUT_MS);
  try {
    const { ok, status } = await fetch(url, { method: 'GET', signal: aborter.signal });
    if (!ok) LOGGER.error(TRACKING_FAILED, { action, url, status });
  } catch (error) {
    // No network, or no answer in time: not a fault of the app, so it makes no crash report.
    LOGGER.warn(TRACKING_FAILED, { action, url, ...describe(error) });
  } finally {
    clearTimeout(timer);
  }
};

const track =
  (name: SpotlightAdActionName) =>
  async ({ actions = [] }: SpotlightAd): Promise<void> => {
    await Promise.all(actions.filter(({ action }) => action === name).map(executeTrackingAction));
  };

export const trackSpotlightAdReceipt = track(SPOTLIGHT_AD_ACTIONS.ON_RECEIPT);
export const trackSpotlightAdViewport = track(SPOTLIGHT_AD_ACTIONS.ON_VIEWPORT);
export const trackSpotlightAdClick = track(SPOTLIGHT_AD_ACTIONS.ON_CLICK);
