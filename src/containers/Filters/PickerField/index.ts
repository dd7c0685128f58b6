export { EditMark, IconText } from './IconText';
export { PickerField } from './PickerField';
