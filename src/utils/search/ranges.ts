import { ENGINE_HOURS } from '@/constants/searchParams';

import { formatPriceDifference } from '../boats/prices';

/** The last position of a slider, which means "no maximum". */
export const PASSENGER_CAPACITY_MAX_VALUE = 40;
export const BEAM_MAX_VALUE = 30;

/** Whether a range's bound is set. */
export const isValidRangeValue = (value: unknown): boolean => Boolean(value) && value !== '0';

/** "min-max"; empty when neither bound is set. */
export const buildRange = ({ min, max }: { min?: unknown; max?: unknown }): string =>
  min || max ? `${min ?? ''}-${max ?? ''}` : '';

/** A range from a lone upper bound; a value with a hyphen already is one. */
const rangeUpTo = (value: unknown, limit = Infinity): string => {
  if (typeof value === 'string' && value.includes('-')) return value;
  const max = typeof value === 'number' ? value : Number.parseFloat(String(value));
  return max > 0 && max <= limit ? buildRange({ min: 0, max }) : '';
};

export const mapDraft = (value: unknown): string => rangeUpTo(value);
export const mapEngineHours = (value: unknown): string => rangeUpTo(value, ENGINE_HOURS.maxHours);

/** The lone upper bound of a range that was sent, "0-6"; older requests began at 1. */
export const readUpTo = (range: string): string => range.replace(/^[01]?-(?=\d)/, '');

/** The value for a one-thumb slider: 700 for "700", 800 for "200-800", 500 for "500-". */
export const getLoneBound = (stored: string): string => {
  const [first = '', last] = stored.split('-');
  return last || first;
};

const MILLION = 1_000_000;
const THOUSAND = 1000;

const WORDS = {
  year: { less: 'Before', greater: 'After' },
  length: { less: 'Under', greater: 'Over' },
  price: { less: 'Under', greater: 'Over' },
} as const;

/** "20ft to 40ft", "Under 40ft". */
export const formatRangeWithOperators = (
  range: string,
  unit: string,
  kind: keyof typeof WORDS,
): string => {
  const [min = '', max = ''] = range.split('-');
  const lower = min + unit;
  const upper = max + unit;
  if (!min.trim()) return `${WORDS[kind].less} ${upper}`;
  return max.trim() ? `${lower} to ${upper}` : `${WORDS[kind].greater} ${lower}`;
};

/** 10.5k, 2M; small amounts and what is no number stay as written. */
const shorten = (text: string): string => {
  const amount = Number.parseFloat(text);
  if (amount >= MILLION) return formatPriceDifference(amount / THOUSAND).replace('k', 'M');
  return amount >= THOUSAND ? formatPriceDifference(amount) : text.trim();
};

export const formatPriceRange = (range: string): string => {
  const bounds = range.split('-');
  if (bounds.length !== 2) return `$${shorten(range)}`;
  const [min = '', max = ''] = bounds.map(shorten);
  if (min && max) return `$${min} to $${max}`;
  if (max) return `Under $${max}`;
  return min ? `Over $${min}` : '$';
};
