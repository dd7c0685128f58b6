export { ControlledFloatingLabelInput } from './ControlledFloatingLabelInput';
export { FloatingLabelInput } from './FloatingLabelInput';
