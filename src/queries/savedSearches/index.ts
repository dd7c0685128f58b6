export * from './savedSearches';
export * from './savedSearchMutations';
export * from './savedSearchResults';
export { useSavedSearchEntries } from './useSavedSearchEntries';
