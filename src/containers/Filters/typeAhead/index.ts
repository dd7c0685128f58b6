export { normalizeSearchText } from './normalizeSearchText';
export { TYPEAHEAD_SEARCH_MODE, type TypeAheadSearchMode } from './searchList';
export { useTypeAhead } from './useTypeAhead';
