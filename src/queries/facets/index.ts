export { facetsKeys, facetsQueryOptions, useFacets } from './facets';
export type * from './types';
