/*
 * Makes chips for body parameters that no filter already covers. Ranges shown by an active filter
 * are cut out first, then entries without anything to show are dropped, and what is left becomes
 * one chip for a group or one for each feature code. The order matters: a group emptied by the cut
 * must not get a chip, and the length of the result is added to the filter count.
 */
import { capitalize } from '@/lib/capitalize';
import {
  BEAM_UNIT,
  BEAM_VALUE,
  formatFeatureCode,
  getBeamTitle,
  getFeatureCodes,
  getSeatingCapacityTitle,
  isActiveBodyParamValue,
  isRecord,
  type SearchBodyParams,
  type UnknownRecord,
} from '@/utils/search/bodyParams';
import { getBodyParamChipId } from '@/utils/search/chipIds';

import type { ActiveFilters } from './activeFilters';
import type { FilterChip } from './buildChips';

/**
 * Flattens the groups of codes but keeps the key beside each code, as the chip id needs both to
 * tell which code to take off.
 */
const getFeatureCodeEntries = (features: unknown): { featureKey: string; code: string }[] =>
  getFeatureCodes(features).flatMap(([featureKey, codes]) =>
    codes.map((code) => ({ featureKey, code })),
  );

/**
 * Feature chips take their titles from the single codes, so here this title just tells whether the
 * group holds a code at all.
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
 * Keys without a group title are made readable: "hull-color" becomes "Hull color".
 */
const generateBodyParamTitle = (key: string, value: unknown): string =>
  GROUP_TITLES.get(key)?.(value) ?? capitalize(key.replace(/[.-]/g, ' ').trim());

/**
 * An object needs a group title to be shown, so specifications of { hull: 'x' } get no chip, while
 * a plain value such as "white" does.
 */
const isRenderableBodyParam = (key: string, value: unknown): boolean =>
  isActiveBodyParamValue(value) &&
  (!isRecord(value) || GROUP_TITLES.get(key)?.(value) !== undefined);

/**
 * Builds a new object, leaving the search state untouched; anything that is not a record passes
 * through as it is.
 */
const without = (group: unknown, keys: readonly string[]): unknown =>
  isRecord(group)
    ? Object.fromEntries(Object.entries(group).filter(([key]) => !keys.includes(key)))
    : group;

/** The body parameters without the ranges that have chips of their own. */
const getOtherBodyParams = (bodyParams: SearchBodyParams, active: ActiveFilters): UnknownRecord =>
  Object.fromEntries(
    Object.entries(bodyParams).map(([key, value]) => {
      // Cut only while the filter is on. When it is off, the range stays in and can still get a
      // chip here.
      if (key === 'safety' && active.has('passengerCapacity')) {
        return [key, without(value, ['seatingCapacity'])];
      }
      // The unit goes with the value, as it says nothing alone.
      if (key === 'specifications' && active.has('beam')) {
        return [key, without(value, [BEAM_VALUE, BEAM_UNIT, 'beam'])];
      }
      return [key, value];
    }),
  );

/** Chips for the body parameters that only a natural-language search can set. */
export const bodyParamChips = (bodyParams: SearchBodyParams, active: ActiveFilters): FilterChip[] =>
  Object.entries(getOtherBodyParams(bodyParams, active))
    .filter(([key, value]) => isRenderableBodyParam(key, value))
    .flatMap(([key, value]) =>
      key === 'features'
        ? getFeatureCodeEntries(value).map(({ featureKey, code }) => ({
            id: getBodyParamChipId(`features.${featureKey}::${code}`),
            title: formatFeatureCode(code),
          }))
        : { id: getBodyParamChipId(key), title: generateBodyParamTitle(key, value) },
    )
    .map((chip) => ({ ...chip, active: true, nlpSourced: true }));
