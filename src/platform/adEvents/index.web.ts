export { adEvents } from './standIn';
export type * from './types';
