import { isValidRangeValue } from '@/utils/search/ranges';

const FIRST_YEAR = 1970;
const LAST_YEAR = new Date().getFullYear() + 1;

const NO_MIN = 'No Min';
const NO_MAX = 'No Max';

const yearOf = (text: string): number => Number.parseInt(text, 10);

const yearsBetween = (from: number, to: number): string[] =>
  Array.from({ length: to - from + 1 }, (_, index) => String(from + index));

/** A search from outside can hold a year beyond the usual ones: the list goes as far. */
export const getMinYears = (minimum: string): string[] => [
  NO_MIN,
  ...yearsBetween(Math.min(yearOf(minimum) || FIRST_YEAR, FIRST_YEAR), LAST_YEAR),
];

export const getMaxYears = (maximum: string): string[] => [
  NO_MAX,
  ...yearsBetween(FIRST_YEAR, Math.max(yearOf(maximum) || LAST_YEAR, LAST_YEAR)).toReversed(),
];

/** The minimum to store: none, or a year that does not pass the maximum. */
export const minValueValidator = (picked: string, maximum: string): string => {
  if (Number.isNaN(yearOf(picked))) return '';
  return yearOf(picked) > yearOf(maximum) ? maximum : picked;
};

/** The maximum to store: none, or a year not before the minimum. */
export const maxValueValidator = (picked: string, minimum: string): string => {
  if (Number.isNaN(yearOf(picked))) return '';
  return yearOf(picked) < yearOf(minimum) ? minimum : picked;
};

/** "2005 to 2010", "After 2005", "Before 2010", "Any". */
export const describeYears = (minimum?: string, maximum?: string): string => {
  const hasMinimum = isValidRangeValue(minimum);
  const hasMaximum = isValidRangeValue(maximum);
  if (hasMinimum && hasMaximum) return `${minimum} to ${maximum}`;
  if (hasMinimum) return `After ${minimum}`;
  return hasMaximum ? `Before ${maximum}` : 'Any';
};
