/*
 * Words ranges as chip titles. A range text is split by describeRange and handed to describe,
 * which picks between "x to y", a lower bound, an upper bound and the bare label; beam and
 * passengers already have two bounds and call describe directly. Engine hours have their own
 * function because a single number there means an upper limit.
 */
import {
  isValidRangeValue,
  PASSENGER_CAPACITY_MAX_VALUE,
} from '@/containers/Filters/state/resolveFilterState';
import { isRecord, type SearchBodyParams } from '@/utils/search/bodyParams';

/**
 * What differs between filters; describe fills in the defaults for the optional parts.
 */
type Wording = {
  /** Stands alone while no bound is set. */
  label: string;
  prefix?: string;
  over?: string;
  under?: string;
  write?: (bound: string) => string;
};

/**
 * With the prefix "Length: " and a unit of ft, the bounds 20 and 30 give "Length: 20ft to 30ft",
 * and 20 alone gives "Length: Over 20ft".
 */
const describe = (
  min: string,
  max: string,
  { label, prefix = '', over = 'Over', under = 'Under', write = String }: Wording,
): string => {
  const hasMin = isValidRangeValue(min);
  const hasMax = isValidRangeValue(max);
  if (hasMin && hasMax) return `${prefix}${write(min)} to ${write(max)}`;
  if (hasMin) return `${prefix}${over} ${write(min)}`;
  return hasMax ? `${prefix}${under} ${write(max)}` : label;
};

const describeRange = (range: string, wording: Wording): string => {
  // An empty range splits into one empty text, so max needs its default; "20-" yields an empty max
  // and reads as a lower bound.
  const [min = '', max = ''] = range.split('-');
  return describe(min, max, wording);
};

const THOUSAND = 1000;

/** "$50K", "$999"; the decimals of thousands follow a comma. */
export const formatPriceValue = (text: string): string => {
  const price = Number.parseInt(text, 10);
  if (Number.isNaN(price)) return 'Price';
  if (price < THOUSAND) return `$${price.toLocaleString('en-US')}`;
  // 1500 becomes 1.5 and then "$1,5K"; 1500000 becomes "$1,500K", where the comma is the thousands
  // separator.
  return `$${(price / THOUSAND).toLocaleString('en-US').replace('.', ',')}K`;
};

export const generateLengthTitle = (range: string, unit: string): string =>
  describeRange(range, { label: 'Length', prefix: 'Length: ', write: (bound) => bound + unit });

export const generateYearTitle = (range: string): string =>
  describeRange(range, { label: 'Year', over: 'After', under: 'Before' });

/** A price range says more than a price drop. */
export const generatePriceTitle = (range: string, priceRevisedSince = ''): string =>
  describeRange(range, {
    label: range.length <= 1 && priceRevisedSince ? 'Price Drop' : 'Price',
    write: formatPriceValue,
  });

export const generateBeamTitle = (min: string, max: string, unit: string): string =>
  describe(min, max, {
    label: 'Beam',
    prefix: 'Beam: ',
    // Feet stand in when the unit is empty.
    write: (bound) => bound + (unit || 'ft'),
  });

/** The set bounds of the seating capacity, as texts. */
export const getPassengerBounds = (bodyParams: SearchBodyParams): [min: string, max: string] => {
  // Anything that is not a record counts as empty, at this level and the next, so malformed
  // parameters give two empty bounds instead of an error.
  const { seatingCapacity } = isRecord(bodyParams.safety) ? bodyParams.safety : {};
  const { gt, lt } = isRecord(seatingCapacity) ? seatingCapacity : {};
  return [
    typeof gt === 'number' && gt > 0 ? String(gt) : '',
    typeof lt === 'number' && lt > 0 && lt < PASSENGER_CAPACITY_MAX_VALUE ? String(lt) : '',
  ];
};

export const generatePassengerCapacityTitle = (bodyParams: SearchBodyParams): string =>
  describe(...getPassengerBounds(bodyParams), { label: 'Passengers', prefix: 'Passengers: ' });

export const generateEngineHoursTitle = (hours: string): string => {
  // Without a dash the number is a maximum: "500" reads "Engine Hours: < 500h", while "500-" reads
  // "Engine Hours: > 500h".
  if (!hours.includes('-')) {
    return Number.parseInt(hours, 10) > 0 ? `Engine Hours: < ${hours}h` : 'Engine Hours';
  }
  const [min = '', max = ''] = hours.split('-');
  if (!isValidRangeValue(min)) return 'Engine Hours';
  return isValidRangeValue(max) ? `Engine Hours: ${min}h to ${max}h` : `Engine Hours: > ${min}h`;
};
