export { RangeSection } from './RangeSection';
export { RangeSlider } from './RangeSlider';
