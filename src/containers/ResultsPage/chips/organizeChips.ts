import {
  BOTTOM_TAB_TYPE,
  CHIP_TYPE,
  getBodyParamChipId,
  isRemovableChipType,
} from '@/utils/search/chipIds';

import type { FilterChip } from './types';

/** The chip of a price drop that a search in plain words asked for. */
export const PRICE_DROP_CHIP_ID = getBodyParamChipId('priceRevisedSince');

const PREFERRED_ORDER = new Map<string, number>(
  [
    PRICE_DROP_CHIP_ID,
    BOTTOM_TAB_TYPE.LOCATION,
    BOTTOM_TAB_TYPE.CONDITION,
    BOTTOM_TAB_TYPE.LENGTH,
    BOTTOM_TAB_TYPE.YEAR,
    BOTTOM_TAB_TYPE.PRICE,
    BOTTOM_TAB_TYPE.SELLER_TYPE,
    CHIP_TYPE.HULL_MATERIAL,
    CHIP_TYPE.HULL_SHAPE,
    CHIP_TYPE.HULL_WARRANTY,
    CHIP_TYPE.FUEL_TYPE,
    CHIP_TYPE.ENGINE,
    CHIP_TYPE.TYPE_AND_CLASS,
    CHIP_TYPE.MAKE_MODEL,
    CHIP_TYPE.MODEL,
    CHIP_TYPE.CITY,
    CHIP_TYPE.CABINS,
    CHIP_TYPE.ENGINE_HOURS,
    CHIP_TYPE.DRAFT,
  ].map((id, position) => [id, position]),
);

/** Whether the filters screen has a place for what the chip stands for. */
const hasAdvancedFilterUi = ({ id, bodyParam }: FilterChip): boolean =>
  !bodyParam && id !== CHIP_TYPE.CITY;

/** From 4, what only plain words could set, down to 0, what is not set. */
export const calculateChipPriority = (chip: FilterChip): number => {
  if (!chip.active) return 0;
  if (!isRemovableChipType(chip.id)) return 1;
  if (!chip.nlpSourced) return 2;
  return hasAdvancedFilterUi(chip) ? 3 : 4;
};

const positionOf = ({ id }: FilterChip): number => PREFERRED_ORDER.get(id) ?? PREFERRED_ORDER.size;

const compareChips = (a: FilterChip, b: FilterChip): number =>
  calculateChipPriority(b) - calculateChipPriority(a) ||
  positionOf(a) - positionOf(b) ||
  a.title.localeCompare(b.title, undefined, { sensitivity: 'base' });

/** What plain words added first, what is not set last. */
export const organizeChips = (chips: readonly FilterChip[]): FilterChip[] =>
  [...chips].sort(compareChips);
