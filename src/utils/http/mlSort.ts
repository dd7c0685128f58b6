/*
 * Supplies two ranking headers: the analytics instance id, and for the search route a ranker
 * variant. Both hang on the same remote flag, which is read anew for each request. A rejected read
 * or lookup leaves its header out and lets the request go on.
 */
import { API_ROUTES } from '@/constants/apiRoutes';
import { analytics } from '@/platform/analytics';
import { remoteConfig } from '@/platform/remoteConfig';

import { LOGGER } from '../logging';
import { defaultParameterKeys, FeatureFlagNames } from '../remoteConfig/featureFlags';

import type { PreparedRequest } from './HttpClient';

export const ML_SORT_HEADER_NAME = 'X-TW-ID';
const RANKER_VARIANT_HEADER_NAME = 'x-recos-ranker-variant';

// The service's own reading of a boolean, which is wider than that of the feature flags.
const READS_TRUE = /^(1|true|t|yes|y|on)$/i;

/**
 * A rejected read becomes empty text, which `READS_TRUE` does not match, so a flag counts as off
 * and a variant as absent.
 */
const activeValue = (key: string) => remoteConfig.getValue(key).catch(() => '');

const isMLSortOn = async () => READS_TRUE.test(await activeValue(FeatureFlagNames.ENABLE_ML_SORT));

const lookUpAppInstanceId = async () => {
  try {
    return (await analytics.getAppInstanceId()) || undefined;
  } catch (error) {
    LOGGER.error('mlSortHeader: failed to fetch appInstanceId', error);
    return undefined;
  }
};

/**
 * Held only while a lookup is running. `finally` clears it, so a later request asks again and a
 * failed result is not kept.
 */
let lookup: Promise<string | undefined> | undefined;

/** Requests that start together share one lookup. */
export const getMLSortAppInstanceId = async (): Promise<string | undefined> => {
  if (!(await isMLSortOn())) return undefined;
  lookup ??= lookUpAppInstanceId().finally(() => {
    lookup = undefined;
  });
  return lookup;
};

const getRecosRankerVariantHeaderValue = async (): Promise<string | undefined> => {
  if (!(await isMLSortOn())) return undefined;
  // A value of spaces alone trims to empty text and becomes undefined, so no blank header is set.
  return (await activeValue(defaultParameterKeys.X_RECOS_RANKER_VARIANT)).trim() || undefined;
};

export const applyRecosRankerVariantHeaderIfSearch = async (
  url: string | undefined,
  headers: PreparedRequest['headers'] | undefined,
): Promise<void> => {
  // The comparison is exact: the search route with a query string attached gets no variant.
  if (url !== API_ROUTES.SEARCH || !headers) return;
  const variant = await getRecosRankerVariantHeaderValue();
  if (variant) headers.set(RANKER_VARIANT_HEADER_NAME, variant);
};
