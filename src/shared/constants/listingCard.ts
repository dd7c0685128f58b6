export const CARD_TAGS = {
  FEATURED: 'Featured',
  SALE_PENDING: 'Sale Pending',
  PRICE_DROP: 'Price Drop',
  RECENTLY_ADDED: 'Recently Added',
  IN_STOCK: 'In Stock',
  AVAILABLE_SOON: 'Available Soon',
  IN_TRANSIT: 'In Transit',
} as const;

/** Keys of the listing attributes that tags and badges read. */
export const ATTRIBUTE_KEYS = {
  DISCOUNT: 'discount',
  PUBLISHED_DATE: 'publishedDate',
  STATUS: 'status',
  BOAT_SELLER: 'boatSeller',
  RECENTLY_ADDED: 'recentlyAdded',
} as const;

/** Status values that mean a pending sale. */
export const BOAT_STATUS = {
  PENDING_SALE: 'pending-sale',
  PENDING_TRADE: 'pending-trade',
  PENDING: 'PENDING',
} as const;

export const RECENTLY_ADDED_DAYS_THRESHOLD = 14;

/** Loan terms in months; prices from the maximum on take the long one. */
export const MONTHLY_PRICES_CONFIG = {
  MAXIMUM_AMOUNT_FOR_SHORT_TERM: 50000,
  terms: { TWENTY_YEARS: 240, FIFTEEN_YEARS: 180 },
} as const;

/** The most boats a carousel of the details screens shows. */
export const MAX_BOATS = 10;
