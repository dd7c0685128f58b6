export { StatefulDropdown } from './StatefulDropdown';
