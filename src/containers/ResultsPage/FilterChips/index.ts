export { getChipPlace } from './chipFilters';
export { ChipsList, NLPEnabledChipsList } from './ChipsList';
export { removeChip } from './removeChip';
export type { FilterChip } from './types';
export { useChips } from './useChips';
