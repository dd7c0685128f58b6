export { marketing } from './standIn';
export type * from './types';
