/** One of the owner's listings, as its card shows it. */
export interface ListingCardItem {
  id: string;
  /** A picture's address; none when the listing has no picture. */
  image?: string;
  /** "active", "inactive" or another word of the listing service. */
  status: string;
  title: string;
  price: string;
  location: string;
  sellerName: string;
  /** The name of the package that was bought for it. */
  tier?: string | null;
  expiresAt?: string;
  /** Absent while they load, null when there are none. */
  analytics?: ListingFigures | null;
  isPendingChanges?: boolean;
  /** Set only on the placeholder card shown while the listings load. */
  isLoading?: boolean;
}

export interface ListingFigures {
  impressions?: number | string | null;
  views?: number | string | null;
  saves?: number | string | null;
  /** The date as the service formats it; absent when the figures could not be fetched. */
  dateRefreshed?: string;
}

export const ACTIVE = 'active';
export const INACTIVE = 'inactive';
