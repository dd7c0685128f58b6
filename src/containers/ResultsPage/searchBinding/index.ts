export type * from './types';
export { useNLPSearchAnalytics } from './useNLPSearchAnalytics';
export { useResultsRoute } from './useResultsRoute';
export { useSearchQuery } from './useSearchQuery';
