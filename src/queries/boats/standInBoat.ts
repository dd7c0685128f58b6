import type { QueryClient } from '@tanstack/react-query';

import type { BoatDetailsApiRecord, ListingAddress, ListingSummary } from '@/utils/boats/types';

import { boatKeys } from './keys';
import type { LikedBoatsResult } from './queryOptions';

/** Reads "Miami, FL" so that it is written the same way again. */
const toAddress = (location = ''): ListingAddress => {
  const [first, second] = location.split(', ');
  return second ? { city: first, state: second } : { country: first };
};

const toLengths = (length = '') => {
  const [nominal, unit] = length.split(' ');
  return nominal ? { nominal: Number(nominal), unit } : undefined;
};

/** What a liked boat's summary knows, in the form of the details. */
const toDetails = (boat: ListingSummary): BoatDetailsApiRecord => {
  const { length, location, media, monthlyPayment, monthlyPaymentConditions, ...rest } = boat;
  return {
    ...rest,
    media: Array.isArray(media) ? media.map((one) => ({ ...one, uri: one.url })) : [],
    moreBoats: [],
    ownerName: boat.broker,
    lengths: toLengths(length),
    location: { address: toAddress(location) },
    monthlyRate: { price: monthlyPayment, conditions: monthlyPaymentConditions },
  };
};

/** A liked boat, to be shown until its details arrive. */
export const findStandInBoat = (
  queryClient: QueryClient,
  id: string,
): BoatDetailsApiRecord | undefined => {
  const boat = queryClient
    .getQueriesData<LikedBoatsResult>({ queryKey: boatKeys.liked })
    .flatMap(([, list]) => list?.boats ?? [])
    .find((one) => one.id && String(one.id) === id);
  return boat && toDetails(boat);
};
