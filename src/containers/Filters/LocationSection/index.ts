export { LocationControl } from './LocationControl';
export { LocationSection } from './LocationSection';
