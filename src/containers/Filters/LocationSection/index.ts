export { LocationSection } from './LocationSection';
