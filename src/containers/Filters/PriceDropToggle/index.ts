export { PriceDropToggle } from './PriceDropToggle';
