export { ResultsSearchHeader } from './ResultsSearchHeader';
