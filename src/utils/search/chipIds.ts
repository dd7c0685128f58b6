/** The bottom sheets of the results page; each is also the id of the chip that opens it. */
export const BOTTOM_TAB_TYPE = {
  SORT: 'sort',
  SAVE_SEARCH: 'save_search',
  LOCATION: 'location',
  SELLER_TYPE: 'seller_type',
  CONDITION: 'condition',
  LENGTH: 'length',
  PRICE: 'price',
  YEAR: 'year',
  SAVED_SEARCH_EDIT: 'saved_search_edit',
  BEAM: 'beam',
} as const;
export type BottomTabType = (typeof BOTTOM_TAB_TYPE)[keyof typeof BOTTOM_TAB_TYPE];

/** Chips of the filters that a search in plain words can fill. */
export const CHIP_TYPE = {
  HULL_MATERIAL: 'nlp_hull_material',
  FUEL_TYPE: 'nlp_fuel_type',
  ENGINE: 'nlp_engine',
  TYPE_AND_CLASS: 'nlp_type_and_class',
  MAKE_MODEL: 'nlp_make_model',
  MODEL: 'nlp_model',
  CITY: 'nlp_city',
  DRAFT: 'nlp_draft',
  CABINS: 'nlp_cabins',
  ENGINE_HOURS: 'nlp_engine_hours',
  HULL_SHAPE: 'nlp_hull_shape',
  HULL_WARRANTY: 'nlp_hull_warranty',
} as const;

/** Body-parameter chips that have a control of their own among the filters. */
export const BODY_PARAM_FILTER_CHIPS = { PASSENGER_CAPACITY: 'passenger_capacity' } as const;

export const BODY_PARAM_CHIP_PREFIX = 'ai_body_param:';

const isOneOf = <Id extends string>(table: Readonly<Record<string, Id>>) => {
  const ids = new Set<string>(Object.values(table));
  return (id: string): id is Id => ids.has(id);
};

const isChipType = isOneOf(CHIP_TYPE);
export const isBottomTabFilterChipId = isOneOf(BOTTOM_TAB_TYPE);
export const isBodyParamFilterChipId = isOneOf(BODY_PARAM_FILTER_CHIPS);
export const isBodyParamChipId = (id: string): boolean => id.startsWith(BODY_PARAM_CHIP_PREFIX);

export const getBodyParamChipId = (key: string): string => BODY_PARAM_CHIP_PREFIX + key;
export const getBodyParamKeyFromChipId = (id: string): string =>
  isBodyParamChipId(id) ? id.slice(BODY_PARAM_CHIP_PREFIX.length) : '';

export const isRemovableChipType = (id: string): boolean =>
  isChipType(id) || isBodyParamChipId(id) || isBodyParamFilterChipId(id);
