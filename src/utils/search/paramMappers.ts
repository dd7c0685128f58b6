import { RANGE_FIELDS_CONFIG } from './ranges';

type RangeTexts = { [Field in keyof typeof RANGE_FIELDS_CONFIG]?: string };
type Bound = { [Field in keyof RangeTexts]-?: (typeof RANGE_FIELDS_CONFIG)[Field]['min' | 'max'] };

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
