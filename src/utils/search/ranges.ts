import { ENGINE_HOURS } from '@/shared/constants/searchParams';

/** The last position of a slider, which means "no maximum". */
export const PASSENGER_CAPACITY_MAX_VALUE = 40;
export const BEAM_MAX_VALUE = 30;

/** Whether a range's bound is set. */
export const isValidRangeValue = (value: unknown): boolean => Boolean(value) && value !== '0';

/** "min-max"; empty when neither bound is set. */
export const buildRange = ({ min, max }: { min?: unknown; max?: unknown }): string =>
  min || max ? `${min ?? ''}-${max ?? ''}` : '';

/** A range from a lone upper bound; a value with a hyphen already is one. */
const rangeUpTo = (value: unknown, min: number, limit = Infinity): string => {
  if (typeof value === 'string' && value.includes('-')) return value;
  const max = typeof value === 'number' ? value : Number.parseInt(String(value), 10);
  return max > 0 && max <= limit ? buildRange({ min, max }) : '';
};

export const mapDraft = (value: unknown): string => rangeUpTo(value, 1);
export const mapEngineHours = (value: unknown): string =>
  rangeUpTo(value, 0, ENGINE_HOURS.maxHours);
