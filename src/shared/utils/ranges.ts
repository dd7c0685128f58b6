import type { SEARCH_RANGE_VALUES } from '@/shared/constants/searchParams';

/** A value as a number; absent when it is 0 or no number. */
export const nonZeroOrUndefined = (value: unknown): number | undefined =>
  Number(value) || undefined;

/** One side of a "min-max" text as a number. */
export const rangeValueOrUndefined = (
  range: string | null | undefined,
  side: SEARCH_RANGE_VALUES,
): number | undefined => nonZeroOrUndefined((range || '').split('-')[side]);

const isUnset = (bound: unknown): boolean => bound === undefined || bound === null || bound === '';

export const isRangeUndefined = (range: readonly unknown[] = []): boolean =>
  !Array.isArray(range) || range.length !== 2 || range.every(isUnset);
