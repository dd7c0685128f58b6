export { SearchButtons } from './SearchButtons';
