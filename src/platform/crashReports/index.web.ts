export { crashReports } from './standIn';
export type * from './types';
