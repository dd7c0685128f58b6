/**
 * Supplies the fixed vocabulary of a boat search: slugs and their labels, filter values, slider
 * limits, suggestion lists and request fields. It is data only, and `as const` gives most of it
 * literal types, so a mistyped value fails to compile. The engine-hour limits fit together: 101
 * steps of 100 reach 10100, one step past the maximum of 10000.
 */
export const SELLER_TYPES = { PRIVATE: 'owner', DEALER: 'dealer', ALL: '' } as const;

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
 * The values are strings, and the last one is a range: 999 serves as the upper bound of "four or
 * more".
 */
export const CABIN_FILTER_VALUES = {
  ONE: '1',
  TWO: '2',
  THREE: '3',
  FOUR_PLUS: '4-999',
} as const;

export const ENGINE_TYPES = {
  INBOARD: 'inboard',
  OUTBOARD: 'outboard',
  INBOARD_OUTBOARD: 'inboard-outboard',
  JET_DRIVE: 'jet-drive',
} as const;

/** The slider's limits; its last position means no limit. */
export const ENGINE_HOURS = {
  minHours: 0,
  maxHours: 10000,
  anyValueThreshold: 10100,
  numberOfSteps: 101,
} as const;

/** The two sides of a range value: minimum, hyphen, maximum. */
export enum SEARCH_RANGE_VALUES {
  /**
   * Numbering starts at 0, so the members index a split range: '4-999'.split('-') holds '4' at MIN
   * and '999' at MAX.
   */
  MIN,
  MAX,
}

export const DEFAULT_CLASS_SUGGESTIONS = [
  { name: 'All Power', title: 'All Power', class: 'power' },
  { name: 'All Sailboats', title: 'All Sailboats', class: 'sail' },
  { name: 'All PWCs', title: 'All PWCs', class: 'power-pwc' },
] as const;

export const POPULAR_SEARCHES_LIST = [
  { title: 'Center Console', value: 'power-center' },
  { title: 'Sport Fishing', value: 'power-sportfish' },
  { title: 'Saltwater Fishing', value: 'power-saltfish' },
  { title: 'Dual Console', value: 'power-dualconsole' },
] as const;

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
 * SEARCH_QUERY_FIELDS spells out the same 10 as `pageSize`, so the two have to change together.
 */
export const PAGE_SIZE = 10;

/**
 * A string and not a boolean: comparing it with `true` by === gives false.
 */
export const USE_SERVER_ADS_VALUE = 'true';

export const SIMILAR_BOATS_MAX = 11;
