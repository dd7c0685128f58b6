export { LabeledCheckBox } from './LabeledCheckBox';
