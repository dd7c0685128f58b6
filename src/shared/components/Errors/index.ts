export { Errors } from './Errors';
