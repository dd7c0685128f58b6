export { performance } from './standIn';
export type * from './types';
