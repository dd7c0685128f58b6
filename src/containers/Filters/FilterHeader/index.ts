export { Header } from './Header';
export { SavedSearchHeader } from './SavedSearchHeader';
export { SearchHeader } from './SearchHeader';
