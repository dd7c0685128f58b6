export { CardTag, type CardTagProps } from './CardTag';
