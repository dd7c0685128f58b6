export { getResults, getSafeItemsForFirebase } from './getResults';
export { useSponsoredBoats, useSpotlightAdBoats } from './search';
export { searchKeys, searchQueryOptions, useSearch } from './search';
export type { SearchPages, UseSearchArgs } from './search';
export type * from './types';
