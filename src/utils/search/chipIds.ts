import { FILTERS, type Filter } from './filters';
import { boundsOf, FILTER_ROWS, type FilterAnchorId } from './searchFields';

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

type ChipId = Extract<(typeof FILTERS)[keyof typeof FILTERS], { chip: unknown }>['chip']['id'];

/** Chips of the filters that a search in plain words can fill. */
export const CHIP_TYPE = Object.fromEntries(
  FILTER_ROWS.flatMap(([, { chip }]) =>
    chip?.id.startsWith('nlp_') ? [[chip.id.slice(4).toUpperCase(), chip.id]] : [],
  ),
) as { readonly [Id in ChipId as Id extends `nlp_${infer Name}` ? Uppercase<Name> : never]: Id };

/** Body-parameter chips that have a control of their own among the filters. */
export const BODY_PARAM_FILTER_CHIPS = {
  PASSENGER_CAPACITY: FILTERS.passengerCapacity.chip.id,
} as const;

const BODY_PARAM_CHIP_PREFIX = 'ai_body_param:';

const SHEETS = new Set<string>(Object.values(BOTTOM_TAB_TYPE));
export const isBottomTabFilterChipId = (id: string): id is BottomTabType => SHEETS.has(id);
export const isBodyParamChipId = (id: string): boolean => id.startsWith(BODY_PARAM_CHIP_PREFIX);

export const getBodyParamChipId = (key: string): string => BODY_PARAM_CHIP_PREFIX + key;
export const getBodyParamKeyFromChipId = (id: string): string =>
  isBodyParamChipId(id) ? id.slice(BODY_PARAM_CHIP_PREFIX.length) : '';

const FILTERS_BY_CHIP = new Map<string, { name: string } & Filter>(
  FILTER_ROWS.flatMap(([name, filter]) =>
    filter.chip ? [[filter.chip.id, { name, ...filter }]] : [],
  ),
);

/** Whether the chip can be removed; one that opens a sheet cannot, its filter is cleared there. */
export const isRemovableChipType = (id: string): boolean =>
  isBodyParamChipId(id) || (FILTERS_BY_CHIP.has(id) && !isBottomTabFilterChipId(id));

/** The search fields that go with the chip. */
export const getChipFields = (id: string): readonly string[] | undefined => {
  const filter = FILTERS_BY_CHIP.get(id);
  if (!filter) return undefined;
  return filter.chip?.fields ?? (filter.isRange ? boundsOf(filter.name) : [filter.name]);
};

export const getChipOrder = (id: string): number =>
  FILTERS_BY_CHIP.get(id)?.chip?.order ?? Infinity;

/** The sheet or filter section that a press on the chip opens; some chips have neither. */
export const getChipPlace = (id: string): { anchor?: FilterAnchorId; sheet?: BottomTabType } =>
  isBottomTabFilterChipId(id)
    ? { sheet: id }
    : { anchor: FILTERS_BY_CHIP.get(id)?.section as FilterAnchorId | undefined };
