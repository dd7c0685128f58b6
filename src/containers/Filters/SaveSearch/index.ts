export { SaveSearch } from './SaveSearch';
export {
  convertProcessedQueryToSelectedOptions,
  convertSearchParamsToSelectedOptions,
} from './savedSearchOptions';
