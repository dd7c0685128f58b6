export { consent } from './standIn';
