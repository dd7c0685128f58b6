export { LabeledToggle } from './LabeledToggle';
