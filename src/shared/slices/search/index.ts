export * from './creators';
export { ALL_SELLER_TYPE, SEARCH_ACTION_TYPES } from './actionTypes';
export { newSearchState } from './newSearchState';
export { searchReducer } from './reducer';
export { initialState, type SearchSliceState } from './state';
export * from './thunks';
