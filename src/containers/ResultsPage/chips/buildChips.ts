import {
  CHIP_TYPE,
  getChipOrder,
  isBodyParamChipId,
  isRemovableChipType,
} from '@/utils/search/chipIds';
import type { ChipSource } from '@/utils/search/filters';
import { buildRange, isValidRangeValue } from '@/utils/search/ranges';
import { boundsOf, FILTER_ROWS } from '@/utils/search/searchFields';

import type { ActiveFilters, ChipSearch } from './activeFilters';
import { bodyParamChips } from './bodyParamChips';

/** One chip of the results header. */
export type FilterChip = {
  /** Tells what the chip opens and takes off. */
  id: string;
  title: string;
  /** The filter behind it is set. */
  active: boolean;
  /** The filter was set by a natural-language search. */
  nlpSourced?: boolean;
};

type ChipContext = Pick<ChipSource, 'units' | 'typeClassOptions'> & {
  search: ChipSearch;
  active: ActiveFilters;
};

const makeSource = ({ search, ...context }: ChipContext): ChipSource => {
  const values: Partial<Record<string, unknown>> = search.queryParams;
  const boundOf = (field: string) => (isValidRangeValue(values[field]) ? values[field] : '');
  return {
    ...context,
    bodyParams: search.bodyParams,
    useCurrentLocation: search.useCurrentLocation === true,
    isFromPrompt: (field) => search.nlpAppliedFields.includes(field),
    text: (field) => {
      const [min, max] = boundsOf(field);
      const range = buildRange({ min: boundOf(min), max: boundOf(max) });
      return range || String(values[field] ?? '');
    },
  };
};

const filterChips = (context: ChipContext): FilterChip[] => {
  const { active } = context;
  const source = makeSource(context);
  return FILTER_ROWS.flatMap(([name, { chip }]) => {
    if (!chip) return [];
    const fields = chip.fields ?? [name];
    const isOn = fields.some((field) => active.has(field));
    // The permanent zip chip is hidden when the city chip already shows the location.
    const isShown = isOn || (chip.isPermanent && !(name === 'zip' && active.has('city')));
    const title = isShown && chip.title(source.text(name), source);
    return title
      ? [{ id: chip.id, title, active: isOn, nlpSourced: fields.some(source.isFromPrompt) }]
      : [];
  });
};

/** From 4 (filters that only a natural-language search can set) down to 0 (inactive ones). */
const calculateChipPriority = ({ id, active, nlpSourced }: FilterChip): number => {
  if (!active) return 0;
  if (!isRemovableChipType(id)) return 1;
  if (!nlpSourced) return 2;
  const hasFilterOfItsOwn = !isBodyParamChipId(id) && id !== CHIP_TYPE.CITY;
  return hasFilterOfItsOwn ? 3 : 4;
};

/** Chips from a natural-language search come first, inactive ones last. */
const compareChips = (a: FilterChip, b: FilterChip): number =>
  calculateChipPriority(b) - calculateChipPriority(a) ||
  getChipOrder(a.id) - getChipOrder(b.id) ||
  a.title.localeCompare(b.title, undefined, { sensitivity: 'base' });

/** The chips of a search, and how many filters it has on. */
export const buildChips = (context: ChipContext) => {
  const { search, active } = context;
  const ofBodyParams = bodyParamChips(search.bodyParams, active);
  return {
    chipsList: [...filterChips(context), ...ofBodyParams].sort(compareChips),
    activeFiltersCount: active.size + ofBodyParams.length,
  };
};
