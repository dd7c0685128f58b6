export { FilterSelectOption } from './FilterSelectOption';
