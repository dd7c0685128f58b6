export enum BrokerDealerType {
  BROKER = 'BROKER',
  DEALER = 'DEALER',
}

export interface BrokerCardData {
  brokerDescription: string;
  brokerName: string;
  sellerName: string;
  brokerPhone: string;
  brokerImage: string;
  verifiedBroker: boolean;
}

export interface DealerCardData {
  logoUrl?: string;
  dealerName: string;
  dealerAddress: string;
  dealerPhone: string;
  /** "gold", "silver" or "bronze" */
  badge?: string;
  activeListings: number;
  soldListings: number;
}

export enum BrokerImageSizeVariant {
  SMALL = 'small',
  LARGE = 'large',
}

export enum DealerCardVariant {
  /** Under the card of the person who sells for the dealer. */
  SALES_REP = 'sales-rep',
  CONTACT_SELLER = 'contact-seller',
  LISTED_BY = 'listed-by',
}
