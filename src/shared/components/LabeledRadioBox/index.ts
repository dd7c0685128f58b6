export { LabeledRadioBox } from './LabeledRadioBox';
export { RadioBox } from './RadioBox';
