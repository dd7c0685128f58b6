export { CARD_TYPE, TEXT_CONTENT, TYPES } from './constants';
export { NoneSaved } from './NoneSaved';
export { styles as savedListStyles } from './savedListStyles';
export { SavedSearchesList } from './SavedSearchesList';
