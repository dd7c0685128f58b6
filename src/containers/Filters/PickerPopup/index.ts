export { CheckList, NoRows } from './CheckList';
export { ItemRow } from './ItemRow';
export { PickerPopup } from './PickerPopup';
