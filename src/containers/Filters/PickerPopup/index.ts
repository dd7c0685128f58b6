export { ItemRow } from './ItemRow';
export { PickerPopup } from './PickerPopup';
