export { useCreateSavedSearchMutation } from './createSavedSearch';
export type { NewSavedSearch } from './createSavedSearch';
export { savedSearchesKeys, savedSearchesQueryOptions, useSavedSearches } from './savedSearches';
export type { SavedSearchRecord } from './savedSearches';
export { buildSavedSearchUrl } from './savedSearchUrl';
