import type { UnitSystem } from '@/constants/units';

import { BEAM_UNIT, BEAM_VALUE, isRecord, type SearchBodyParams } from './bodyParams';
import type { SearchQueryParams } from './searchFields';

export type LengthUnit = UnitSystem['length'];
type Bound = 'lower' | 'upper';

const METERS_PER_FOOT = 0.3048;
const KILOMETERS_PER_MILE = 1.609344;
/** One centimeter in feet: offsets the outward rounding to meters when converting back to feet. */
const LOST_FEET = 0.01 / METERS_PER_FOOT;

/** Rounds outwards: whatever was found before lies within the new bound as well. */
const outwards = (value: number, bound: Bound, decimals: number): number => {
  const scale = 10 ** decimals;
  const scaled = Number((value * scale).toFixed(6));
  return (bound === 'lower' ? Math.floor(scaled) : Math.ceil(scaled)) / scale;
};

const convertBound = (length: number, to: LengthUnit, bound: Bound): number => {
  if (to === 'm') return outwards(length * METERS_PER_FOOT, bound, 2);
  const regained = bound === 'lower' ? LOST_FEET : -LOST_FEET;
  return outwards(length / METERS_PER_FOOT + regained, bound, 1);
};

const LENGTHS = [
  ['lengthMin', 'lower'],
  ['lengthMax', 'upper'],
  ['draft', 'upper'],
] as const;

const NUMBER = /\d+(\.\d+)?/g;

const convertQuery = (query: SearchQueryParams, to: LengthUnit): SearchQueryParams => {
  const converted: SearchQueryParams = { ...query };
  for (const [field, bound] of LENGTHS) {
    const convert = (length: string) => String(convertBound(Number(length), to, bound));
    if (query[field]) converted[field] = query[field].replace(NUMBER, convert);
  }
  const distance = Number(query.distance);
  if (distance > 0) {
    const factor = to === 'm' ? KILOMETERS_PER_MILE : 1 / KILOMETERS_PER_MILE;
    converted.distance = String(Math.round(distance * factor));
  }
  if (query.uom) converted.uom = to;
  return converted;
};

const convertBeam = (bodyParams: SearchBodyParams, to: LengthUnit): SearchBodyParams => {
  const { specifications } = bodyParams;
  const range = isRecord(specifications) ? specifications[BEAM_VALUE] : undefined;
  if (!isRecord(specifications) || !isRecord(range)) return bodyParams;
  // A beam has a unit of its own.
  if ((specifications[BEAM_UNIT] ?? 'ft') === to) return bodyParams;
  const { gt, lt } = range;
  const converted = {
    ...range,
    ...(typeof gt === 'number' && { gt: convertBound(gt, to, 'lower') }),
    ...(typeof lt === 'number' && { lt: convertBound(lt, to, 'upper') }),
  };
  return {
    ...bodyParams,
    specifications: { ...specifications, [BEAM_VALUE]: converted, [BEAM_UNIT]: to },
  };
};

/** The unit of a saved search's distance; a search that names no units is in feet and miles. */
export const getSavedDistanceUnit = (uom: unknown): string => (uom === 'm' ? 'km' : 'mi');

/** The same search in other units. Miles go with feet, kilometers with meters. */
export const convertSearchUnits = <
  Search extends { queryParams: SearchQueryParams; bodyParams: SearchBodyParams },
>(
  search: Search,
  from: string | undefined,
  to: LengthUnit,
): Search => ({
  ...search,
  queryParams: from && from !== to ? convertQuery(search.queryParams, to) : search.queryParams,
  bodyParams: convertBeam(search.bodyParams, to),
});
