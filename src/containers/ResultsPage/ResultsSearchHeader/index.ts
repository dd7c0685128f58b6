export { HidingHeader } from './HidingHeader';
export { RESULTS_CONTEXT } from './resultsContext';
export { ResultsSearchHeader } from './ResultsSearchHeader';
