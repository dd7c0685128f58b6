export { AdvancedFilters } from './AdvancedFilters';
export { AdvancedFiltersSection } from './AdvancedFiltersSection';
export { ShowMoreButton } from './ShowMoreButton';
