export { adEvents } from './standIn';
