export * from './boatDetails';
export * from './listing';
