/*
 * Looks up the boat of a conversation and, unless its seller is private, returns a message
 * together with the seller's name. The body keeps its bracketed placeholders, and the name travels
 * beside it as brokerName.
 */
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { boatQueryOptions } from '@/queries/boats';
import type { Conversation } from '@/queries/inbox';
import { SystemMessageType } from '@/shared/constants/conversations';
import { getBoatSellerType, LISTING_SELLER_TYPE } from '@/utils/boats/sellerType';

const IN_HORSEPOWER = { power: 'hp' };

const generateBrokerLeadSubmissionMessage = () => ({
  title: 'Quaymart',
  body:
    'Thank you for submitting a lead to [broker-dealer-name].\n\n' +
    'This thread serves as a record of your inquiry. ' +
    'Communication with [broker-dealer-name] happens outside Quaymart.',
  type: SystemMessageType.BROKER_LEAD,
});

/** What to say in a conversation whose other side answers elsewhere. */
export const useBrokerLeadMessage = ({ metadata }: Conversation) => {
  // Without a listing id this is empty, which keeps the query from running.
  const boatId = String(metadata.imtId ?? '');
  const { data: boat, isError } = useQuery({
    ...boatQueryOptions.detail(boatId, IN_HORSEPOWER),
    enabled: boatId !== '',
  });

  // The result is null while the boat loads and for a private seller, and also after an error,
  // even if an older boat is still cached.
  return useMemo(() => {
    if (!boat?.attributes || isError) return null;
    const { attributes, ownerName } = boat;
    const brokerName = getBoatSellerType({ attributes, broker: ownerName });
    return brokerName === LISTING_SELLER_TYPE.PRIVATE_SELLER
      ? null
      : { ...generateBrokerLeadSubmissionMessage(), brokerName };
  }, [boat, isError]);
};
