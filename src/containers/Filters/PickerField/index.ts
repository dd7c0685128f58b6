export { EditMark } from './EditMark';
export { PickerField } from './PickerField';
