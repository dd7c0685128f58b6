export { MainFilters } from './MainFilters';
