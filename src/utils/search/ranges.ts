import type { UnknownRecord } from './bodyParams';

/** The search keys that hold the two bounds of each range. */
export const RANGE_FIELDS_CONFIG = {
  length: { min: 'lengthMin', max: 'lengthMax' },
  price: { min: 'priceMin', max: 'priceMax' },
  year: { min: 'yearMin', max: 'yearMax' },
} as const;

type RangeField = keyof typeof RANGE_FIELDS_CONFIG;

const RANGE_KEYS = new Set<string>(
  Object.values(RANGE_FIELDS_CONFIG).flatMap(({ min, max }) => [min, max]),
);

/** "min-max"; empty when neither bound is set. */
export const buildRange = ({ min, max }: { min?: unknown; max?: unknown }): string =>
  min || max ? `${min ?? ''}-${max ?? ''}` : '';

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
export const joinRanges = (rangeParams: UnknownRecord): Partial<Record<RangeField, string>> =>
  Object.fromEntries(
    Object.entries(RANGE_FIELDS_CONFIG).flatMap(([field, { min, max }]) => {
      const range = buildRange({ min: rangeParams[min] || '', max: rangeParams[max] || '' });
      return range ? [[field, range]] : [];
    }),
  );
