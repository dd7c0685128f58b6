export { HomeSearchModal } from './HomeSearchModal';
export { HOME_SEARCH_OPTIONS } from './constants';
export { buildHomeSearchQuery, type HomeSearchOption } from './searchOptions';
