export { Dropdown } from './Dropdown';
export { DropdownPopup, type OptionDictionary } from './DropdownPopup';
export { DropDownTitle } from './DropDownTitle';
