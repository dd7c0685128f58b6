import { FILTERS, type Filter } from './filters';
import { FILTER_ROWS, type FilterAnchorId } from './searchFields';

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
export const BODY_PARAM_FILTER_CHIPS = { PASSENGER_CAPACITY: 'passenger_capacity' } as const;

const BODY_PARAM_CHIP_PREFIX = 'ai_body_param:';

const isOneOf = <Id extends string>(table: Readonly<Record<string, Id>>) => {
  const ids = new Set<string>(Object.values(table));
  return (id: string): id is Id => ids.has(id);
};

const isChipType = isOneOf(CHIP_TYPE);
export const isBottomTabFilterChipId = isOneOf(BOTTOM_TAB_TYPE);
const isBodyParamFilterChipId = isOneOf(BODY_PARAM_FILTER_CHIPS);
export const isBodyParamChipId = (id: string): boolean => id.startsWith(BODY_PARAM_CHIP_PREFIX);

export const getBodyParamChipId = (key: string): string => BODY_PARAM_CHIP_PREFIX + key;
export const getBodyParamKeyFromChipId = (id: string): string =>
  isBodyParamChipId(id) ? id.slice(BODY_PARAM_CHIP_PREFIX.length) : '';

export const isRemovableChipType = (id: string): boolean =>
  isChipType(id) || isBodyParamChipId(id) || isBodyParamFilterChipId(id);

const FILTERS_BY_CHIP = new Map<string, { name: string } & Filter>(
  FILTER_ROWS.flatMap(([name, filter]) =>
    filter.chip ? [[filter.chip.id, { name, ...filter }]] : [],
  ),
);

/** The search fields that go with the chip. */
export const getChipFields = (id: string): readonly string[] | undefined => {
  const filter = FILTERS_BY_CHIP.get(id);
  return filter && (filter.chip?.fields ?? [filter.name]);
};

export const getChipOrder = (id: string): number =>
  FILTERS_BY_CHIP.get(id)?.chip?.order ?? Infinity;

/** Where a press on the chip leads; some chips only sum up. */
export const getChipPlace = (id: string): { anchor?: FilterAnchorId; sheet?: BottomTabType } =>
  isBottomTabFilterChipId(id)
    ? { sheet: id }
    : { anchor: FILTERS_BY_CHIP.get(id)?.section as FilterAnchorId | undefined };
