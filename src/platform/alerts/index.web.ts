export { showAlert } from './drawn';
export type * from './types';
