/*
 * Derives the seller cards of one boat from the useBoat query. The phone comes from the raw data,
 * the owner and the sales rep from the normalized boat. The type follows the presence of a sales
 * rep alone, so it can be BROKER while both cards are null for an unverified customer.
 */
import { useBoat } from '@/queries/boats';
import { isDealer } from '@/utils/boats/sellerType';

import {
  formatAddress,
  formatBrokerName,
  formatUSPhone,
  selectLogoUrl,
  toStringOrDefault,
} from './sellerTexts';

enum BrokerDealerType {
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

const DEALER_NAME = 'Dealer';

/** Who sells a boat. Only verified customers have cards. */
export const useBrokerDealer = ({ boatId }: { boatId: number | string }) => {
  const { data, normalizedBoat, isLoading, isPlaceholderData, isError } = useBoat({
    id: String(boatId),
  });
  // While there is no normalized boat both are undefined, which gives the type DEALER and two null
  // cards. Callers should therefore look at isLoading and isError before they trust the type.
  const { owner, salesRep } = normalizedBoat ?? {};
  // The strict comparison makes a missing owner or flag count as unverified, and lets the dealer
  // branch read owner without optional chaining.
  const isVerifiedCustomer = owner?.verifiedCustomer === true;
  const phone = formatUSPhone(data?.phone);
  const sellerName = toStringOrDefault(owner?.name, DEALER_NAME);

  const broker: BrokerCardData | null =
    isVerifiedCustomer && salesRep
      ? {
          brokerDescription: toStringOrDefault(salesRep.biography),
          brokerName: formatBrokerName(salesRep),
          sellerName,
          brokerPhone: phone,
          brokerImage: toStringOrDefault(salesRep.salesRepImage),
          verifiedBroker: salesRep.verifiedSalesRepBadge ?? false,
        }
      : null;

  // Does not depend on salesRep: a verified owner with a sales rep gets both cards, with the same
  // phone and seller name.
  const dealer: DealerCardData | null = isVerifiedCustomer
    ? {
        logoUrl: selectLogoUrl(owner.logos),
        dealerName: sellerName,
        dealerAddress: formatAddress(owner.location),
        dealerPhone: phone,
        badge: owner.badges?.trustedPartnerBadge,
        activeListings: owner.listingsStats?.activeListings ?? 0,
        soldListings: owner.listingsStats?.soldListings ?? 0,
      }
    : null;

  return {
    type: salesRep ? BrokerDealerType.BROKER : BrokerDealerType.DEALER,
    broker,
    dealer,
    isVerifiedCustomer,
    // Placeholder data lacks the dealer: count as loading, so that the section's space is reserved.
    isLoading: isLoading || (isPlaceholderData && isDealer(data?.attributes)),
    isError,
    isSalesRepAvailable: Boolean(salesRep),
  };
};
