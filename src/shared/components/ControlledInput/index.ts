export { ControlledInput, type FieldBinding } from './ControlledInput';
