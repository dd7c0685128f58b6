export { YearPicker } from './YearPicker';
export { describeYears } from './years';
