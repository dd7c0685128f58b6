/*
 * Translates between the flat state that the filters edit and the two records that the store
 * holds. Reading turns the body's seat and beam ranges into texts; resolving turns the texts back
 * into ranges and merges them with whatever else the body held. Both directions use the same bound
 * check, so a value that counts as open in one does so in the other. Inputs are copied, not
 * changed.
 */
import {
  BEAM_UNIT,
  BEAM_VALUE,
  isRecord,
  type NumberRange,
  type SearchBodyParams,
  type UnknownRecord,
} from '@/utils/search/bodyParams';
import { BEAM_MAX_VALUE, PASSENGER_CAPACITY_MAX_VALUE } from '@/utils/search/ranges';

import type { BodyRangeFields, FilterState, ResolvedFilterState } from './types';

const DEFAULT_UNIT = 'ft';

const recordOr = (value: unknown): UnknownRecord => (isRecord(value) ? value : {});

/**
 * Both ends are exclusive, so 0 and the limit itself are open sides. NaN fails the comparison too,
 * which drops texts such as "wide".
 */
const isBound = (bound: number, limit = Infinity) => bound > 0 && bound < limit;

/** The range between two texts; undefined when neither is a bound. */
const toRange = (min = '', max = '', limit: number): NumberRange | undefined => {
  const gt = Number(min);
  const lt = Number(max);
  // Spreading false adds nothing, so an open side has no key at all. "0" and "12" with limit 40
  // give { lt: 12 }. Only the upper bound is held to the limit.
  const range = { ...(isBound(gt) && { gt }), ...(isBound(lt, limit) && { lt }) };
  return Object.keys(range).length > 0 ? range : undefined;
};

/** The two texts of a stored range. */
const toTexts = (value: unknown, limit: number): [min: string, max: string] => {
  const { gt, lt } = recordOr(value);
  return [
    typeof gt === 'number' && isBound(gt) ? String(gt) : '',
    typeof lt === 'number' && isBound(lt, limit) ? String(lt) : '',
  ];
};

/** The body's two ranges as fields of the filter state. */
export const initBodyParamFilterFields = (
  bodyParams: SearchBodyParams | null | undefined,
): BodyRangeFields => {
  const { seatingCapacity } = recordOr(bodyParams?.safety);
  const { [BEAM_VALUE]: beam } = recordOr(bodyParams?.specifications);
  const [passengerCapacityMin, passengerCapacityMax] = toTexts(
    seatingCapacity,
    PASSENGER_CAPACITY_MAX_VALUE,
  );
  const [beamMin, beamMax] = toTexts(beam, BEAM_MAX_VALUE);
  return { passengerCapacityMin, passengerCapacityMax, beamMin, beamMax };
};

const resolveSafety = (state: FilterState, stored: unknown): UnknownRecord => {
  // The old range is taken out first and comes back only if the state still has one, so a cleared
  // filter does not survive in the body.
  const { seatingCapacity: _replaced, ...others } = recordOr(stored);
  const range = toRange(
    state.passengerCapacityMin,
    state.passengerCapacityMax,
    PASSENGER_CAPACITY_MAX_VALUE,
  );
  return range ? { ...others, seatingCapacity: range } : others;
};

const resolveSpecifications = (
  state: FilterState,
  stored: unknown,
  lengthUnit: string,
): UnknownRecord => {
  const {
    [BEAM_VALUE]: storedBeam,
    [BEAM_UNIT]: storedUnit,
    beam: _older,
    ...others
  } = recordOr(stored);
  const range = toRange(state.beamMin, state.beamMax, BEAM_MAX_VALUE);
  // Without a range the unit goes as well, since it would describe nothing.
  if (!range) return others;

  // The stored range takes the same route through texts as the edited one. A stored { gt: 8, lt:
  // 30 } loses its 30 at the limit and so equals the texts "8" and "".
  const before = toRange(...toTexts(storedBeam, BEAM_MAX_VALUE), BEAM_MAX_VALUE);
  // The range has at least one bound here, so a missing earlier range cannot pass as untouched. An
  // untouched beam keeps its unit, or "ft" if none was stored; a changed one takes the unit of the
  // search, then that of the settings.
  const isUntouched = before?.gt === range.gt && before?.lt === range.lt;
  return {
    ...others,
    [BEAM_VALUE]: range,
    [BEAM_UNIT]: isUntouched ? storedUnit || DEFAULT_UNIT : state.uom || lengthUnit,
  };
};

/**
 * Derived from the reader's result, so a field added there stays out of the query without a second
 * list. It runs when the module loads and must stay below that function.
 */
const BODY_FIELDS = new Set(Object.keys(initBodyParamFilterFields(undefined)));

/** What the store holds of the edited search. A beam that nobody changed keeps its unit. */
export const resolveFilterState = (
  state: FilterState,
  bodyParams?: SearchBodyParams | null,
  lengthUnit: string = DEFAULT_UNIT,
): ResolvedFilterState => {
  // These two belong to the editing only and reach neither record.
  const { useCurrentLocation, savedSearchName, ...fields } = state;
  const { safety, specifications, ...otherGroups } = bodyParams ?? {};
  // Built even if the body had no such groups; those that end up empty are left out below, so a
  // search without ranges gives an empty body.
  const groups = {
    specifications: resolveSpecifications(state, specifications, lengthUnit),
    safety: resolveSafety(state, safety),
  };
  return {
    queryParams: Object.fromEntries(
      // Everything but the body fields is kept, including fields that only saved searches have.
      Object.entries(fields).filter(([field]) => !BODY_FIELDS.has(field)),
    ),
    bodyParams: {
      ...otherGroups,
      ...Object.fromEntries(
        Object.entries(groups).filter(([, group]) => Object.keys(group).length > 0),
      ),
    },
  };
};
