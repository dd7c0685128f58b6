/*
 * Turns search parameters and boats into the flat fields that analytics receive. Range texts are
 * split at the hyphen and each side is read as a number; an empty, zero or unreadable side becomes
 * undefined, and the search details write that as empty text.
 */
import { SEARCH_RANGE_VALUES } from '@/constants/searchParams';

import { formatBoatProductName } from '../boats/texts';
import { cleanClasses, cleanMakes, convertArrayToStringWithLimit } from '../search/typeClass';

/** A value as a number; absent when it is 0 or no number. */
export const nonZeroOrUndefined = (value: unknown): number | undefined =>
  Number(value) || undefined;

/** One side of a "min-max" text as a number. */
export const rangeValueOrUndefined = (
  range: string | null | undefined,
  side: SEARCH_RANGE_VALUES,
): number | undefined => nonZeroOrUndefined((range || '').split('-')[side]);

/**
 * Zero is not in this list, so a bound of 0 counts as set here, unlike in nonZeroOrUndefined.
 */
const isUnset = (bound: unknown): boolean => bound === undefined || bound === null || bound === '';

/**
 * One set bound is enough: ['', '40'] is a range, while ['', undefined] and the one-element ['20']
 * are not.
 */
export const isRangeUndefined = (range: readonly unknown[] = []): boolean =>
  !Array.isArray(range) || range.length !== 2 || range.every(isUnset);

const { MIN, MAX } = SEARCH_RANGE_VALUES;

/**
 * The first three are "min-max" texts in which either side may be empty: '20-' sets only the
 * minimum.
 */
type SearchDetailsSource = {
  length?: string;
  price?: string;
  year?: string;
  multiFacetedMakeModel?: string;
  multiFacetedBoatTypeClass?: string;
};

/** What search analytics tell about a search; a bound that is not set is empty text. */
export const generateSearchDetailsForGA4 = (search: SearchDetailsSource) => ({
  product_class: convertArrayToStringWithLimit(cleanClasses(search.multiFacetedBoatTypeClass)),
  product_make: convertArrayToStringWithLimit(cleanMakes(search.multiFacetedMakeModel)),
  length_min: rangeValueOrUndefined(search.length, MIN) ?? '',
  length_max: rangeValueOrUndefined(search.length, MAX) ?? '',
  price_min: rangeValueOrUndefined(search.price, MIN) ?? '',
  price_max: rangeValueOrUndefined(search.price, MAX) ?? '',
  year_min: rangeValueOrUndefined(search.year, MIN) ?? '',
  year_max: rangeValueOrUndefined(search.year, MAX) ?? '',
});

/**
 * The id goes out as text whatever its type, so 7 becomes '7', and a missing make becomes empty
 * text.
 */
export const buildBoatProductFirebase = ({
  id,
  year,
  make,
  model,
}: {
  id: string | number;
  year?: string | number;
  make?: string;
  model?: string;
}) => ({
  item_id: String(id),
  item_name: formatBoatProductName({ year, make, model }),
  item_brand: make ?? '',
});
