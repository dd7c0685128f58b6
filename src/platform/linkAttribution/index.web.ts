export { linkAttribution } from './standIn';
export type * from './types';
