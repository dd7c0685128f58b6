export { NoBoatFound } from './NoBoatFound';
