export * from './boatDetails';
export * from './listingTexts';
export * from './monthlyPrice';
export * from './price';
export * from './recentBoats';
export * from './resultsCount';
