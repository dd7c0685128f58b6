export { getResults, getSafeItemsForFirebase } from './getResults';
export {
  searchKeys,
  searchQueryOptions,
  useSearch,
  useSponsoredBoats,
  useSpotlightAdBoats,
} from './search';
export type { SearchPages, UseSearchArgs } from './search';
export type * from './types';
