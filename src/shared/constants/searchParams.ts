/**
 * Holds the vocabulary of the boat search: query keys, their labels, the default search and the
 * values that filters and suggestions offer. The key list is the source for the rest: the key
 * type, the table of keys and the required labels derive from it, so a new key without a label
 * fails to compile. The defaults add `uom` and `useMultiFacetedFacets`, which are not in the list,
 * and leave out some that are, such as `city` and `price`; `SearchQueryParams` joins both sets and
 * makes every entry optional.
 */
const QUERY_KEYS = [
  'LOCATION',
  'Location',
  'multiFacetedMakeModel',
  'city',
  'state',
  'cabins',
  'draft',
  'multiFacetedBoatTypeClass',
  'price',
  'priceMin',
  'priceMax',
  'year',
  'yearMin',
  'yearMax',
  'length',
  'lengthMin',
  'lengthMax',
  'type',
  'created',
  'engine',
  'class',
  'condition',
  'coopType',
  'distance',
  'fuelType',
  'hullMaterial',
  'hullShape',
  'listingType',
  'make',
  'model',
  'modifiedSince',
  'nfs',
  'numberOfEngines',
  'priceRevisedSince',
  'sort',
  'zip',
  'page',
  'sellerType',
  'engineOneHours',
  'hullWarranty',
] as const;

/**
 * A union of the exact names; without `as const` on the list it would widen to `string`.
 */
export type SearchParamsKey = (typeof QUERY_KEYS)[number];

/** Every known query key, by its own name. */
export const SEARCH_PARAMS_KEYS = Object.fromEntries(QUERY_KEYS.map((key) => [key, key])) as {
  /**
   * Restores the exact names that `Object.fromEntries` loses, so `SEARCH_PARAMS_KEYS.make` has the
   * type "make" and a misspelt key is an error.
   */
  readonly [Key in SearchParamsKey]: Key;
};

/** The display label of each query key. */
export const SEARCH_PARAMS_KEY_MAP: Readonly<Record<SearchParamsKey, string>> = {
  LOCATION: 'Location',
  Location: 'Location',
  sellerType: 'Seller Type',
  multiFacetedMakeModel: 'Make/Model',
  city: 'City',
  state: 'State',
  engineOneHours: 'Engine Hours',
  cabins: 'Cabins',
  draft: 'Draft',
  multiFacetedBoatTypeClass: 'Type/Class',
  price: 'Price',
  priceMin: 'Min Price',
  priceMax: 'Max Price',
  year: 'Year',
  yearMin: 'Min Year',
  yearMax: 'Max Year',
  length: 'Length',
  lengthMin: 'Min Length',
  lengthMax: 'Max Length',
  type: 'Type',
  class: 'Class',
  condition: 'Condition',
  coopType: 'Coop Type',
  distance: 'Distance',
  fuelType: 'Fuel',
  hullMaterial: 'Hull',
  hullShape: 'Hull Type',
  listingType: 'Listing Type',
  make: 'Make',
  model: 'Model',
  modifiedSince: 'Modified Since',
  nfs: 'Not For Sale in the US',
  numberOfEngines: 'Engines',
  priceRevisedSince: 'Recent Price Drop',
  sort: 'Sort',
  zip: 'Zip Code',
  page: 'Page',
  engine: 'Engine',
  hullWarranty: 'Warranty',
  created: 'Created',
};

/**
 * "owner" and "dealer" are also keys of `SEARCH_VALUES`, which shows them as "Private" and
 * "Dealer". The default search widens its seller type to `string`, so that the other values fit
 * there too.
 */
export const SELLER_TYPES = { PRIVATE: 'owner', DEALER: 'dealer', ALL: '' } as const;

/** The search that a fresh start and every reset return to. */
export const DEFAULT_SEARCH_PARAMS = {
  cabins: '',
  type: '',
  created: '',
  class: '',
  condition: '',
  coopType: '',
  distance: '200',
  engineOneHours: '',
  draft: '',
  fuelType: '',
  hullMaterial: '',
  hullShape: '',
  lengthMin: '',
  lengthMax: '',
  listingType: '',
  make: '',
  model: '',
  modifiedSince: '',
  nfs: '',
  engine: '',
  numberOfEngines: '',
  priceMin: '',
  priceMax: '',
  priceRevisedSince: '',
  sort: 'recommended-desc',
  yearMin: '',
  yearMax: '',
  zip: '',
  multiFacetedBoatTypeClass: '',
  page: 1,
  multiFacetedMakeModel: '',
  useMultiFacetedFacets: true,
  hullWarranty: '',
  sellerType: SELLER_TYPES.ALL as string,
  uom: '',
};

/** The current search as a flat record; links and saved searches may leave any key out. */
export type SearchQueryParams = Partial<
  typeof DEFAULT_SEARCH_PARAMS &
    Record<Exclude<SearchParamsKey, keyof typeof DEFAULT_SEARCH_PARAMS>, string>
>;

/** Keys that never show among a search's criteria. */
export const FIELDS_TO_IGNORE: readonly string[] = [
  'page',
  'currency',
  'uom',
  'distance',
  'useMultiFacetedFacets',
  'zip',
];

/** The display label of the backend's slug values. */
export const SEARCH_VALUES: Readonly<Record<string, string>> = {
  owner: 'Private',
  dealer: 'Dealer',
  fiberglass: 'Fiberglass',
  aluminum: 'Aluminum',
  other: 'Other',
  composite: 'Composite',
  wood: 'Wood',
  wooden: 'Wooden',
  steel: 'Steel',
  hypalon: 'Hypalon',
  pvc: 'PVC',
  roplene: 'Roplene',
  'ferro-cement': 'Ferro Cement',
  plastic: 'Plastic',
  'fiberglass-reinforced': 'Fiberglass/Reinforced',
  'fiberglass-composite': 'Fiberglass/Composite',
  'fiberglass+reinforced': 'Fiberglass/Reinforced',
  carbon: 'Carbon Fiber',
  'carbon-fiber': 'Carbon Fiber',
  kevlar: 'Kevlar',
  concrete: 'Concrete',
  rubber: 'Rubber',
  inflatable: 'Inflatable',
  used: 'Used',
  new: 'New',
  gasoline: 'Gasoline',
  diesel: 'Diesel',
  electric: 'Electric',
  lpg: 'LPG',
};

/**
 * The last value is a range in the form minimum, hyphen, maximum, while the others are single
 * numbers; code that splits on the hyphen gets one part for "2" and two for "4-999".
 */
export const CABIN_FILTER_VALUES = {
  ONE: '1',
  TWO: '2',
  THREE: '3',
  FOUR_PLUS: '4-999',
} as const;

/**
 * Compare these as whole values: "inboard-outboard" contains both "inboard" and "outboard", and
 * its hyphen does not mark a range.
 */
export const ENGINE_TYPES = {
  INBOARD: 'inboard',
  OUTBOARD: 'outboard',
  INBOARD_OUTBOARD: 'inboard-outboard',
  JET_DRIVE: 'jet-drive',
} as const;

/**
 * The values are query keys as well, so each can index the label table: "make" gives "Make".
 */
export const MULTIFACETED_FIELD_TYPES = {
  MAKE: 'make',
  MODEL: 'model',
  TYPE: 'type',
  CLASS: 'class',
} as const;

export const MULTIPLE_SELECTION_MESSAGES = {
  MULTIPLE_MAKES: 'Multiple Makes Selected',
  MULTIPLE_MODELS: 'Multiple Models Selected',
  MULTIPLE_TYPES: 'Multiple Types Selected',
  MULTIPLE_CLASSES: 'Multiple Classes Selected',
} as const;

/** The two sides of a range value: minimum, hyphen, maximum. */
export enum SEARCH_RANGE_VALUES {
  /**
   * Members count from zero and so index the parts of a split range: of "4-999", `MIN` picks "4"
   * and `MAX` picks "999". Changing their order would swap the two sides.
   */
  MIN,
  MAX,
}

/**
 * `name` and `title` hold the same text in each entry; `class` is the slug to search for.
 */
export const DEFAULT_CLASS_SUGGESTIONS = [
  { name: 'All Power', title: 'All Power', class: 'power' },
  { name: 'All Sailboats', title: 'All Sailboats', class: 'sail' },
  { name: 'All PWCs', title: 'All PWCs', class: 'power-pwc' },
] as const;

/**
 * Unlike the class suggestions above, these entries carry their slug in `value`.
 */
export const POPULAR_SEARCHES_LIST = [
  { title: 'Center Console', value: 'power-center' },
  { title: 'Sport Fishing', value: 'power-sportfish' },
  { title: 'Saltwater Fishing', value: 'power-saltfish' },
  { title: 'Dual Console', value: 'power-dualconsole' },
] as const;

/**
 * Display names with capitals and spaces, not slugs.
 */
export const POPULAR_BRANDS_LIST = [
  'Sea Ray',
  'Boston Whaler',
  'Grady White',
  'Cobalt',
  'Scout',
] as const;

/** The fixed fields under every search request. */
export const SEARCH_QUERY_FIELDS = 'enablePremiumPlacement=false&pageSize=10&sponsoredSize=3';

/**
 * Not linked to the `pageSize=10` written out in `SEARCH_QUERY_FIELDS`: changing one leaves the
 * other as it is.
 */
export const PAGE_SIZE = 10;

/**
 * A text, so comparing it strictly with the boolean `true` fails.
 */
export const USE_SERVER_ADS_VALUE = 'true';

export const SIMILAR_BOATS_MAX = 11;
