/*
 * Shapes searches and boats into the flat fields that analytics events take. Ranges arrive as
 * "min-max" text and are split by side, and missing values become empty text so that each field is
 * present. A length of "20-" gives length_min 20 and length_max ''.
 */
import { SEARCH_RANGE_VALUES } from '@/shared/constants/searchParams';
import { cleanClasses, cleanMakes, convertArrayToStringWithLimit } from '@/utils/search/typeClass';

import { rangeValueOrUndefined } from './ranges';

const { MIN, MAX } = SEARCH_RANGE_VALUES;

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
 * Empty parts are left out of the name, so a boat without a year reads "Scout 195" with no leading
 * space.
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
  item_name: [year, make, model].filter(Boolean).join(' '),
  item_brand: make ?? '',
});
