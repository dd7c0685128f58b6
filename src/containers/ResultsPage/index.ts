export { ResultsPageWrapper } from './ResultsPageWrapper';
