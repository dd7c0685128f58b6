export { marketing } from './standIn';
