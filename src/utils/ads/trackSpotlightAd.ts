/*
 * Calls the addresses that an ad carries for one kind of event. The three exported trackers come
 * from one factory, which fixes the action name, picks the ad's actions of that name and runs them
 * in parallel. A refused, failed or timed-out call is logged and not thrown, so one bad address
 * does not stop the others.
 */
import {
  SPOTLIGHT_AD_ACTIONS,
  SPOTLIGHT_AD_ERROR_MESSAGES,
  SPOTLIGHT_AD_TRACKING,
} from '@/shared/constants/spotlightAds';

import { LOGGER } from '../logging';

import type { SpotlightAd, SpotlightAdAction, SpotlightAdActionName } from './types';

const { TIMEOUT_MS, HTTP_METHOD, ABORT_ERROR_NAME } = SPOTLIGHT_AD_TRACKING;
const { TRACKING_FAILED, REQUEST_TIMEOUT } = SPOTLIGHT_AD_ERROR_MESSAGES;

const describe = (error: unknown) =>
  error instanceof Error && error.name === ABORT_ERROR_NAME
    ? { error: REQUEST_TIMEOUT, timeout: TIMEOUT_MS }
    : { error };

/** Calls the address as it came, outside the app's client: ad servers get no key and no token. */
export const executeTrackingAction = async ({ action, url }: SpotlightAdAction): Promise<void> => {
  const aborter = new AbortController();
  const timer = setTimeout(() => aborter.abort(), TIMEOUT_MS);
  try {
    const { ok, status } = await fetch(url, { method: HTTP_METHOD, signal: aborter.signal });
    // `fetch` also resolves for a status such as 404, so a refusal shows only in `ok`.
    if (!ok) LOGGER.error(TRACKING_FAILED, { action, url, status });
  } catch (error) {
    LOGGER.error(TRACKING_FAILED, { action, url, ...describe(error) });
  } finally {
    // Runs on success and on failure, so no timer outlives its call.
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
