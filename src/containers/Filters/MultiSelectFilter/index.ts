export { MultiSelectFilter } from './MultiSelectFilter';
