export * from './createSavedSearch';
export * from './savedSearches';
