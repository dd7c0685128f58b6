import type { SearchQueryParams } from '@/shared/constants/searchParams';
import type { UnitSystem } from '@/shared/constants/units';
import type { TypeClassSection } from '@/utils/search/typeClass';

import type { ActiveFilters, ChipSearch } from './activeFilters';

/** What the chips are made from. */
export type ChipContext = {
  search: ChipSearch;
  active: ActiveFilters;
  units: Pick<UnitSystem, 'length' | 'distance'>;
  typeClassOptions: readonly TypeClassSection[];
};

export const textOf = ({ queryParams }: ChipSearch, field?: keyof SearchQueryParams): string =>
  String((field && queryParams[field]) ?? '');

/** Plain words asked for a price drop: it has a chip of its own. */
export const hasPriceDropChip = ({ search }: ChipContext): boolean =>
  textOf(search, 'priceRevisedSince') !== '' &&
  search.nlpAppliedFields.includes('priceRevisedSince');
