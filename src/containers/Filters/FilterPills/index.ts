export { FilterPills } from './FilterPills';
export type { PillFilter } from './filterPills';
export { PillSection } from './PillSection';
