export { branchEvents } from './branchEvents';
