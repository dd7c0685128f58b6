import { useQuery } from '@tanstack/react-query';

import { ImtType } from '@/constants/conversations';
import { boatQueryOptions } from '@/queries/boats';
import type { Conversation } from '@/queries/inbox';
import { isDealer } from '@/utils/boats/sellerType';

const IN_HORSEPOWER = { power: 'hp' };
const SOME_DEALER = 'the dealer';

/** Escapes punctuation, so that a name is not parsed as Markdown. */
const plain = (name: string) => name.replace(/[!-/:-@[-`{-~]/g, '\\$&');

const noticeOf = (dealer: string) =>
  `Thank you for submitting a lead to ${dealer}.\n\n` +
  'This thread serves as a record of your inquiry. ' +
  `Communication with ${dealer} happens outside Quaymart.`;

/** The notice that explains why a dealer conversation is read-only; undefined for others. */
export const useBrokerNotice = ({ metadata }: Conversation): string | undefined => {
  const boatId = String(metadata.imtId ?? '');
  const isWithDealer = metadata.type === ImtType.BROKER_DEALER;
  const { data: boat, isLoading } = useQuery({
    ...boatQueryOptions.detail(boatId, IN_HORSEPOWER),
    enabled: isWithDealer && boatId !== '',
  });
  if (!isWithDealer || isLoading) return undefined;
  // The listing may no longer exist; a generic name is used then.
  const name = boat && isDealer(boat.attributes) ? boat.ownerName : undefined;
  return noticeOf(name ? plain(name) : SOME_DEALER);
};
