import { bodyParamChips, bodyRangeChips } from './bodyParamChips';
import { hasPriceDropChip, textOf, type ChipContext } from './chipContext';
import { filterChips } from './filterChips';
import { organizeChips, PRICE_DROP_CHIP_ID } from './organizeChips';
import { quickFilterChips } from './quickFilterChips';
import type { FilterChip } from './types';

const PRICE_DROP_CHIP: FilterChip = {
  id: PRICE_DROP_CHIP_ID,
  title: 'Price Drop',
  active: true,
  nlpSourced: true,
  bodyParam: true,
};

/** The chips of a search, and how many filters it has on. */
export const buildChips = (context: ChipContext) => {
  const { search, active } = context;
  const ofBodyParams = bodyParamChips(context);
  const priceDrop = hasPriceDropChip(context) ? [PRICE_DROP_CHIP] : [];
  const chips = [
    ...quickFilterChips(context),
    ...filterChips(context),
    ...bodyRangeChips(context),
    ...ofBodyParams,
    ...priceDrop,
  ];

  const isCityHidden = active.isCityActive && textOf(search, 'zip') !== '';
  const hasPriceRange = textOf(search, 'priceMin') + textOf(search, 'priceMax') !== '';
  const activeFiltersCount =
    Object.values(active).filter(Boolean).length -
    Number(isCityHidden) +
    ofBodyParams.length +
    Number(priceDrop.length > 0 && hasPriceRange);
  return { chipsList: organizeChips(chips), activeFiltersCount };
};
