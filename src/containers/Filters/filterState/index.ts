export { FilterContext, useFilterContext } from './FilterContext';
export * from './resolveFilterState';
export type * from './types';
