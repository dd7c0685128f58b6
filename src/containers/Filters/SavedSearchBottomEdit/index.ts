export { SavedSearchBottomEdit } from './SavedSearchBottomEdit';
