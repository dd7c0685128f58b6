export { remoteConfig } from './standIn';
export type * from './types';
