export { EditListingScreenBase } from './editListing/EditListingScreenBase';
export type { ListingEdits } from './editListing/EditListingScreenBase';
export type {
  EditableListing,
  EditListingEngine,
  EditListingFormValues,
  EditListingImage,
  ValidListing,
} from './editListing/schema';
export { ListingScreenBase } from './listings/ListingScreenBase';
export type { ListingCardItem } from './listings/types';
export { SupportScreenBase } from './support/SupportScreenBase';
