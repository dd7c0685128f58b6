export * from './priceDrop';
export * from './resultsPage';
export * from './sellerType';
export * from './tags';
export type * from './types';
