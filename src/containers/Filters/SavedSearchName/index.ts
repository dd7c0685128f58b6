export { SavedSearchName } from './SavedSearchName';
