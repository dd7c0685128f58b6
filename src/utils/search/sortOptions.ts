/**
 * Lists the sort keys and builds three label lists from shared groups. Spreading keeps the keys in
 * the order written, so moving a spread or an entry reorders the options shown. The label lists
 * accept any string as a key, so the compiler does not check them against `SORT_VALUES`.
 */
export const SORT_VALUES = {
  RECOMMENDED_DESC: 'recommended-desc',
  SAVED_DESC: 'saved-desc',
  SAVED_ASC: 'saved-asc',
  MODIFIED_DESC: 'modified-desc',
  MODIFIED_ASC: 'modified-asc',
  PRICE_DESC: 'price-desc',
  PRICE_ASC: 'price-asc',
  YEAR_DESC: 'year-desc',
  YEAR_ASC: 'year-asc',
  LENGTH_DESC: 'length-desc',
  LENGTH_ASC: 'length-asc',
  PROXIMITY_ASC: 'proximity-asc',
  PROXIMITY_DESC: 'proximity-desc',
  MAKE_ASC: 'make-asc',
  MAKE_DESC: 'make-desc',
  MODEL_ASC: 'model-asc',
  MODEL_DESC: 'model-desc',
} as const;

/** From sort key to label, in the order in which a sheet lists them. */
type SortOptions = Readonly<Record<string, string>>;

const RECOMMENDED = { 'recommended-desc': 'Recommended' };
/**
 * Part of all three lists, so a label edited here changes in each of them.
 */
const MODIFIED_AND_PRICE = {
  'modified-desc': 'Recently Updated: Newest First',
  'modified-asc': 'Recently Updated: Oldest First',
  'price-desc': 'Price: High to Low',
  'price-asc': 'Price: Low to High',
};
const YEAR_AND_LENGTH = {
  'year-desc': 'Year: New to Old',
  'year-asc': 'Year: Old to New',
  'length-desc': 'Length: Longest first',
  'length-asc': 'Length: Shortest first',
};
/**
 * Left out of the list for saved boats.
 */
const DISTANCE = {
  'proximity-asc': 'Distance: Nearest first',
  'proximity-desc': 'Distance: Farthest first',
};

/** Names the sort among a saved search's criteria. */
export const SORT_OPTIONS: SortOptions = {
  ...RECOMMENDED,
  ...MODIFIED_AND_PRICE,
  'make-asc': 'Make: A - Z',
  'make-desc': 'Make: Z - A',
  'model-asc': 'Model: A - Z',
  'model-desc': 'Model: Z - A',
  ...YEAR_AND_LENGTH,
  ...DISTANCE,
};

/**
 * The same as `SORT_OPTIONS` without the make and model entries.
 */
export const NEW_OPTIONS: SortOptions = {
  ...RECOMMENDED,
  ...MODIFIED_AND_PRICE,
  ...YEAR_AND_LENGTH,
  ...DISTANCE,
};

/**
 * The one list with the saved-date keys; it has no recommended entry.
 */
export const MY_BOATS_SORT_OPTIONS: SortOptions = {
  'saved-desc': 'Saved: Newest First',
  'saved-asc': 'Saved: Oldest First',
  ...MODIFIED_AND_PRICE,
  ...YEAR_AND_LENGTH,
};
