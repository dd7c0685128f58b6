export { ResultsFilters } from './ResultsFilters';
export { SearchFilters } from './SearchFilters';
export { useAnalytics } from './useAnalytics';
