export { performance } from './standIn';
