import type { UnknownRecord } from './bodyParams';
import { buildRange } from './ranges';
import { RANGE_FIELDS_CONFIG } from './searchFields';

type RangeTexts = { [Field in keyof typeof RANGE_FIELDS_CONFIG]?: string };
type Bound = { [Field in keyof RangeTexts]-?: (typeof RANGE_FIELDS_CONFIG)[Field]['min' | 'max'] };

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
export const joinRanges = (rangeParams: UnknownRecord): RangeTexts =>
  Object.fromEntries(
    Object.entries(RANGE_FIELDS_CONFIG).flatMap(([field, { min, max }]) => {
      const range = buildRange({ min: rangeParams[min] || '', max: rangeParams[max] || '' });
      return range ? [[field, range]] : [];
    }),
  );

/** Splits "10000-50000" and its like into the two fields of each range. */
export const mapRangeParamsToMinMax = ({
  price,
  year,
  length,
}: RangeTexts): Record<Bound[keyof Bound], string> => {
  const [priceMin = '', priceMax = ''] = (price || '').split('-');
  const [yearMin = '', yearMax = ''] = (year || '').split('-');
  const [lengthMin = '', lengthMax = ''] = (length || '').split('-');
  return { priceMin, priceMax, yearMin, yearMax, lengthMin, lengthMax };
};

/** A list as comma-separated text; any other value stays as it is. */
export const arrayToString = <Value>(value: Value): Value | string =>
  Array.isArray(value) ? value.join() : (value ?? '');

/** Reads the ranges of every input alike; what `mapper` answers lies over them. */
export const createSearchParamsMapper =
  <Input extends RangeTexts, Fields extends object>(mapper: (input: Input) => Fields) =>
  (input: Input) => ({ ...mapRangeParamsToMinMax(input), ...mapper(input) });
