import { ATTRIBUTE_KEYS } from './tags';

import type { ListingAttribute } from './types';

const PRIVATE_SELLER = 'private-seller';

export const LISTING_SELLER_TYPE = { PRIVATE_SELLER: 'Private Seller' } as const;

/** Whoever does not sell privately is a dealer, also when the listing does not say. */
export const isDealer = (attributes?: readonly ListingAttribute[]): boolean =>
  attributes
    ?.find(({ key }) => key === ATTRIBUTE_KEYS.BOAT_SELLER)
    ?.properties?.type?.toLowerCase() !== PRIVATE_SELLER;

export const getBoatSellerType = ({
  attributes,
  broker,
}: {
  attributes?: readonly ListingAttribute[];
  broker?: string;
}) => (isDealer(attributes) ? broker : LISTING_SELLER_TYPE.PRIVATE_SELLER);
