import {
  BEAM_UNIT,
  BEAM_VALUE,
  isRecord,
  type SearchBodyParams,
  type UnknownRecord,
} from '@/utils/search/bodyParams';
import {
  BODY_PARAM_FILTER_CHIPS,
  BOTTOM_TAB_TYPE,
  getBodyParamChipId,
} from '@/utils/search/chipIds';
import { formatFeatureCode } from '@/utils/search/featureCodes';

import type { ActiveFilters } from './activeFilters';
import type { ChipContext } from './chipContext';
import type { FilterChip } from './types';
import * as titles from '.';

export const bodyRangeChips = ({ search, active, units }: ChipContext): FilterChip[] => {
  const specifications = isRecord(search.bodyParams.specifications)
    ? search.bodyParams.specifications
    : {};
  const { [BEAM_VALUE]: range, [BEAM_UNIT]: unit = units.length } = specifications;
  const boundOf = (side: 'gt' | 'lt') => {
    const bound = isRecord(range) ? range[side] : undefined;
    return typeof bound === 'number' ? String(bound) : '';
  };
  const seats: FilterChip = {
    id: BODY_PARAM_FILTER_CHIPS.PASSENGER_CAPACITY,
    title: titles.generatePassengerCapacityTitle(search.bodyParams),
    active: true,
  };
  const beam: FilterChip = {
    id: BOTTOM_TAB_TYPE.BEAM,
    title: titles.generateBeamTitle(boundOf('gt'), boundOf('lt'), String(unit)),
    active: true,
  };
  return [
    ...(active.isPassengerCapacityActive ? [seats] : []),
    ...(active.isBeamActive ? [beam] : []),
  ];
};

const without = (group: unknown, keys: readonly string[]): unknown =>
  isRecord(group)
    ? Object.fromEntries(Object.entries(group).filter(([key]) => !keys.includes(key)))
    : group;

/** The body parameters without the ranges that have chips of their own. */
const getOtherBodyParams = (bodyParams: SearchBodyParams, active: ActiveFilters): UnknownRecord =>
  Object.fromEntries(
    Object.entries(bodyParams).map(([key, value]) => {
      if (key === 'safety' && active.isPassengerCapacityActive) {
        return [key, without(value, ['seatingCapacity'])];
      }
      if (key === 'specifications' && active.isBeamActive) {
        return [key, without(value, [BEAM_VALUE, BEAM_UNIT, 'beam'])];
      }
      return [key, value];
    }),
  );

export const bodyParamChips = ({ search, active }: ChipContext): FilterChip[] =>
  Object.entries(getOtherBodyParams(search.bodyParams, active))
    .filter(([key, value]) => titles.isRenderableBodyParam(key, value))
    .flatMap(([key, value]) =>
      key === 'features'
        ? titles.getFeatureCodeEntries(value).map(({ featureKey, code }) => ({
            id: getBodyParamChipId(`features.${featureKey}::${code}`),
            title: formatFeatureCode(code),
          }))
        : { id: getBodyParamChipId(key), title: titles.generateBodyParamTitle(key, value) },
    )
    .map((chip) => ({ ...chip, active: true, nlpSourced: true, bodyParam: true }));
