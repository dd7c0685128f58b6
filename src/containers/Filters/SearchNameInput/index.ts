export { SearchNameInput } from './SearchNameInput';
