export { ExpandingSection } from './ExpandingSection';
export { FilterSection } from './FilterSection';
export { PickerSection } from './PickerSection';
