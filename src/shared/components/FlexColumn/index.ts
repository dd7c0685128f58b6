export { FlexColumn } from './FlexColumn';
