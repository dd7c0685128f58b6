export * from './creators';
export { ALL_SELLER_TYPE, SEARCH_ACTION_TYPES } from './actionTypes';
export { readSavedSearch } from './readSavedSearch';
export { searchReducer } from './reducer';
export { initialState, type SearchSliceState, type ShownSavedSearch } from './state';
export * from './thunks';
