export { analytics } from './standIn';
export type * from './types';
