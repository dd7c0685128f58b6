export { NewSortingPage } from './NewSortingPage';
