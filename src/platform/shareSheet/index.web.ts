export { share } from './drawn';
export type * from './types';
