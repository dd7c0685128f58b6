export { SearchablePopup } from './SearchablePopup';
