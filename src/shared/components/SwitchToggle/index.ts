export { SwitchToggle } from './SwitchToggle';
