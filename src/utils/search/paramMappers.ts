import type { UnknownRecord } from './bodyParams';
import { buildRange } from './ranges';
import { RANGE_FIELDS_CONFIG } from './searchFields';

type Range = keyof typeof RANGE_FIELDS_CONFIG;
type Bound = (typeof RANGE_FIELDS_CONFIG)[Range]['min' | 'max'];

const RANGE_KEYS = new Set<string>(
  Object.values(RANGE_FIELDS_CONFIG).flatMap(({ min, max }) => [min, max]),
);

export const groupParamsByType = (
  params: UnknownRecord,
): { rangeParams: UnknownRecord; nonRangeParams: UnknownRecord } => {
  const rangeParams: UnknownRecord = {};
  const nonRangeParams: UnknownRecord = {};
  for (const [key, value] of Object.entries(params)) {
    (RANGE_KEYS.has(key) ? rangeParams : nonRangeParams)[key] = value;
  }
  return { rangeParams, nonRangeParams };
};

/** The set ranges, each as one text. */
export const joinRanges = (rangeParams: UnknownRecord): { [Name in Range]?: string } =>
  Object.fromEntries(
    Object.entries(RANGE_FIELDS_CONFIG).flatMap(([field, { min, max }]) => {
      const range = buildRange({ min: rangeParams[min] || '', max: rangeParams[max] || '' });
      return range ? [[field, range]] : [];
    }),
  );

/** A list as comma-separated text; any other value stays as it is. */
export const arrayToString = <Value>(value: Value): Value | string =>
  Array.isArray(value) ? value.join() : (value ?? '');

/** Splits "10000-50000" and its like into the two fields of each range. */
export const mapRangeParamsToMinMax = (params: UnknownRecord) =>
  Object.fromEntries(
    Object.entries(RANGE_FIELDS_CONFIG).flatMap(([range, { min, max }]) => {
      const [low = '', high = ''] = String(arrayToString(params[range])).split('-');
      return [
        [min, low],
        [max, high],
      ];
    }),
  ) as Record<Bound, string>;

/** Reads the ranges of every input alike; what `mapper` answers lies over them. */
export const createSearchParamsMapper =
  <Input extends UnknownRecord, Fields extends object>(mapper: (input: Input) => Fields) =>
  (input: Input) => ({ ...mapRangeParamsToMinMax(input), ...mapper(input) });
