export * from './analytics';
export * from './forms';
export * from './layout';
export * from './listingCard';
export * from './ratingPrompt';
export * from './searchParams';
export * from './texts';
