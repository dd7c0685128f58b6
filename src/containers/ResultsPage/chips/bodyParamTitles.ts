/*
 * Gives body parameters their titles and tells which of them can be shown. Both questions go
 * through GROUP_TITLES: a group that yields no title counts as empty, so the check and the title
 * agree.
 */
import { capitalize } from '@/shared/lib/capitalize';
import {
  getBeamTitle,
  getSeatingCapacityTitle,
  isActiveBodyParamValue,
  isRecord,
  type SearchBodyParams,
} from '@/utils/search/bodyParams';
import { formatFeatureCode, getFeatureCodes } from '@/utils/search/featureCodes';

export const getFeatureCodeEntries = (features: unknown): { featureKey: string; code: string }[] =>
  getFeatureCodes(features).flatMap(([featureKey, codes]) =>
    codes.map((code) => ({ featureKey, code })),
  );

/**
 * One code gives its own name; three codes, even under different keys, give "Features (3)".
 */
const getFeaturesTitle = (features: unknown): string | undefined => {
  const [first, ...others] = getFeatureCodeEntries(features);
  if (!first) return undefined;
  return others.length > 0 ? `Features (${others.length + 1})` : formatFeatureCode(first.code);
};

/** The groups that can have a chip, when they hold something with a title. */
const GROUP_TITLES = new Map<string, (group: unknown) => string | undefined>([
  ['specifications', getBeamTitle],
  ['features', getFeaturesTitle],
  ['safety', getSeatingCapacityTitle],
]);

/**
 * The fallback also serves a known group that yields no title, so call isRenderableBodyParam
 * first.
 */
export const generateBodyParamTitle = (key: string, value: unknown): string =>
  GROUP_TITLES.get(key)?.(value) ?? capitalize(key.replace(/[.-]/g, ' ').trim());

/**
 * Records outside the three groups never pass; active plain values do.
 */
export const isRenderableBodyParam = (key: string, value: unknown): boolean =>
  isActiveBodyParamValue(value) &&
  (!isRecord(value) || GROUP_TITLES.get(key)?.(value) !== undefined);

/**
 * Stops at the first match, and undefined counts as no parameters.
 */
export const hasRenderableActiveBodyParams = (bodyParams: SearchBodyParams = {}): boolean =>
  Object.entries(bodyParams).some(([key, value]) => isRenderableBodyParam(key, value));
