export { SavedSearchesDropDown } from './SavedSearchesDropDown';
