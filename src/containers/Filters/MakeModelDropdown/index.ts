export { MakeModelDropdown } from './MakeModelDropdown';
