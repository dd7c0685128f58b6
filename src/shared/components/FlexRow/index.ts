export { FlexRow } from './FlexRow';
