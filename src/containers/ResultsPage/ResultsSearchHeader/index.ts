export { HidingHeader } from './HidingHeader';
export { ResultsSearchHeader } from './ResultsSearchHeader';
