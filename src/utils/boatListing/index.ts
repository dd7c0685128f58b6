export * from './resultsPage';
export * from './tags';
export type * from './types';
