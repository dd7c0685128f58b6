export { ExpandingSection } from './ExpandingSection';
export { FilterSection } from './FilterSection';
