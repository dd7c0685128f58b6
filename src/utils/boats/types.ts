/**
 * Describes listings on their way from the backend to the screen. The two ApiRecord types are what
 * the routes answer, with nested prices, places and lengths; ListingSummary is the flatter record
 * for cards, in which price, length and location are plain text. Attributes keep the same form in
 * all three, so code that looks them up by key works on each. These types check nothing at run
 * time, and most fields are optional, so readers have to cope with gaps.
 */
type Id = number | string;

export interface ListingMedia {
  mediaType?: string;
  original?: { url?: string };
  url?: string;
  uri?: string;
  /**
   * May come as text, so convert it before calculating: "800" + 10 would give "80010".
   */
  width?: number | string;
  height?: number | string;
}

/** Amounts by currency code. */
type Amounts = Partial<Record<string, number>>;

/**
 * Each amount is looked up by currency code, and the code wanted may be absent even when the
 * object is there.
 */
export interface ListingPrice {
  hidden?: boolean;
  type?: { amount?: Amounts; baseAmount?: Amounts };
  specialAmount?: Amounts;
}

export interface ListingAttribute {
  key: string;
  /**
   * What value holds depends on the key: the tags expect true for recentlyAdded and text for
   * status. Hence unknown, which makes each reader check or convert it.
   */
  properties?: { value?: unknown; amount?: number | string; type?: string };
}

export interface ListingAddress {
  street?: string;
  city?: string;
  state?: string;
  zip?: string;
  country?: string;
}

/** A listing in the form that the liked-boats route answers. */
export interface ListingApiRecord {
  id: number;
  make?: string;
  model?: string;
  year?: number;
  class?: string;
  /**
   * Nominal lengths are keyed by text here, whereas BoatDetailsApiRecord has a single number with
   * its unit.
   */
  specifications?: { dimensions?: { lengths?: { nominal?: Partial<Record<string, number>> } } };
  media?: ListingMedia[];
  price?: ListingPrice;
  location?: { address?: ListingAddress };
  owner?: { id?: Id; name?: string };
  attributes?: ListingAttribute[];
  mobileAttributes?: ListingAttribute[];
  status?: string;
  contact?: { phone?: string };
}

/** An amount times its multiplier. */
export interface PriceAsNumber {
  value: number;
  multiplier: number;
  currency: string;
  symbol: string;
}

export interface MonthlyPaymentConditions {
  termInMonths: number;
  rateInPercentage: number;
}

export interface MonthlyPayment {
  monthlyPayment?: string;
  monthlyPaymentConditions?: MonthlyPaymentConditions;
}

/** The record that cards and lists of boats draw. */
export interface ListingSummary extends MonthlyPayment {
  id: number;
  make?: string;
  model?: string;
  year?: number;
  class?: string;
  length?: string;
  img?: string;
  media?: ListingMedia[];
  /**
   * Besides id the only required field, so whoever builds a summary needs some text even for a
   * boat without a price.
   */
  price: string;
  location?: string;
  broker?: string;
  attributes?: ListingAttribute[];
  /**
   * getLikedBoatTag is typed to read this list and getTag to read attributes, so an entry present
   * in only one of them affects only one of the tags.
   */
  mobileAttributes?: ListingAttribute[];
  status?: string;
  phone?: string;
  ownerId?: Id;
  priceAsNumber?: PriceAsNumber;
  /**
   * When true, getTag answers "Featured" before it looks at anything else.
   */
  sponsored?: boolean;
}

export interface RecentBoat {
  id: Id;
  make?: string;
  model?: string;
  year?: number;
  media?: string;
  /**
   * Has three possible forms, a number, a text or the nested amounts, which readers must tell
   * apart before showing it.
   */
  price?: number | string | ListingPrice;
}

export interface BoatEngine {
  make?: string;
  model?: string;
  year?: number;
  power?: number;
  hours?: number;
  category?: string;
  driveType?: string;
  fuel?: string;
  location?: string;
  propellerType?: string;
  propellerMaterial?: string;
  foldingPropeller?: boolean;
  ropeCutter?: boolean;
}

interface DetailItem {
  /** Some facts are a value alone. */
  title?: string;
  /**
   * Unknown, so it has to be narrowed or turned into text before it is drawn.
   */
  value?: unknown;
}

export interface DetailSection {
  section: string;
  subSections?: { header?: string; data?: DetailItem[] }[];
}

export interface BoatOwner {
  name?: string;
  phoneNumbers?: unknown[];
  location?: { address?: ListingAddress };
  logos?: { default?: string; enhanced?: string };
  verifiedCustomer?: boolean;
  listingsStats?: { activeListings?: number; soldListings?: number };
  badges?: { trustedPartnerBadge?: string };
}

export interface BoatSalesRep {
  firstName?: string;
  lastName?: string;
  salesMessage?: string;
  phoneNumbers?: unknown[];
  biography?: string;
  verifiedSalesRepBadge?: boolean;
  salesRepImage?: string;
}

/** One listing as the boat-details route answers it, in the units asked for. */
export interface BoatDetailsApiRecord {
  id: number;
  make?: string;
  model?: string;
  year?: number;
  class?: string;
  /**
   * A plain number or text here, not the nested ListingPrice of ListingApiRecord.
   */
  price?: number | string;
  phone?: string;
  ownerId?: Id;
  ownerName?: string;
  shareLink?: string;
  description?: string;
  smsOptIn?: boolean;
  leadValidation?: { phoneValidation?: boolean };
  lengths?: { nominal?: number; unit?: string };
  location?: { address?: ListingAddress };
  media?: ListingMedia[];
  attributes?: ListingAttribute[];
  /**
   * May be null as well as missing; "?." covers both, a comparison with undefined does not.
   */
  oemDetails?: { ownerId?: Id } | null;
  monthlyRate?: { price?: number | string; conditions?: MonthlyPaymentConditions };
  engines?: BoatEngine[];
  details?: DetailSection[];
  similarBoats?: ListingSummary[];
  /**
   * Bare numbers, while similarBoats brings whole summaries that can be drawn as they are.
   */
  moreBoats?: number[];
  owner?: BoatOwner;
  salesRep?: BoatSalesRep;
}
