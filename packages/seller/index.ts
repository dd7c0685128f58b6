export { ListingScreenBase } from './listings/ListingScreenBase';
export type { ListingCardItem } from './listings/types';
export { SupportScreenBase } from './support/SupportScreenBase';
