import { useQuery, useQueryClient, type QueryClient } from '@tanstack/react-query';
import { useMemo } from 'react';

import { SIMILAR_BOATS_MAX } from '@/constants/searchParams';
import { DEFAULT_CURRENCY } from '@/constants/units';
import { store } from '@/store';
import { useAppSelector } from '@/store/hooks';
import { normalizeBoatDetails } from '@/utils/boats/details';
import { getPrice } from '@/utils/boats/prices';
import type {
  BoatDetailsApiRecord,
  ListingAddress,
  ListingSummary,
  RecentBoat,
} from '@/utils/boats/types';
import { getImageSourceObjects, IMAGE_SIZES } from '@/utils/images';

import { homeKeys, type HomeData } from '../home';
import { searchKeys, type SearchPages } from '../search/search';
import { boatKeys, boatQueryOptions, type LikedBoatsResult } from './boatQueries';

/** Parses a card's location, such as "Miami, FL", into an address that formats the same way. */
const toAddress = (location = ''): ListingAddress => {
  const [first, second] = location.split(', ');
  return second ? { city: first, state: second } : { country: first };
};

const toLengths = (length = '') => {
  const [nominal, unit] = length.split(' ');
  return nominal ? { nominal: Number(nominal), unit } : undefined;
};

/** What a boat's card knows, in the form of the details. */
const toDetails = (boat: ListingSummary): BoatDetailsApiRecord => {
  const { length, location, media, monthlyPayment, monthlyPaymentConditions, ...rest } = boat;
  return {
    ...rest,
    media: Array.isArray(media) ? media.map((one) => ({ ...one, uri: one.url ?? one.uri })) : [],
    moreBoats: [],
    ownerName: boat.broker,
    lengths: toLengths(length),
    location: { address: toAddress(location) },
    monthlyRate: { price: monthlyPayment, conditions: monthlyPaymentConditions },
  };
};

const toSummary = ({ id, media, price, ...boat }: RecentBoat): ListingSummary => ({
  ...boat,
  id: Number(id),
  price: getPrice(price ?? ''),
  media: media ? [{ mediaType: 'image', uri: media }] : [],
});

/** The boat as a list has it, to be shown until its details arrive. */
const findStandInBoat = (
  queryClient: QueryClient,
  id: string,
): BoatDetailsApiRecord | undefined => {
  const answers = <Data>(queryKey: readonly unknown[]) =>
    queryClient.getQueriesData<Data>({ queryKey }).flatMap(([, data]) => data ?? []);
  const boat = [
    ...answers<LikedBoatsResult>(boatKeys.liked).flatMap(({ boats }) => boats),
    ...answers<SearchPages>(searchKeys.all)
      .flatMap(({ pages }) => pages)
      .flatMap(({ records, sponsoredBoats }) => [...records, ...sponsoredBoats]),
    ...answers<HomeData>(homeKeys.all).flatMap(({ boatsNearYou }) => boatsNearYou),
    ...store.getState().boats.recent.map(toSummary),
  ].find((one) => one.id && String(one.id) === id);
  return boat && toDetails(boat);
};

type QueryOptions = NonNullable<Parameters<typeof boatQueryOptions.detail>[2]>;

/** What the details are asked with: they come in the user's units. */
const useDetailParams = () => {
  const units = useAppSelector(({ settings }) => settings.settings);
  return useMemo(
    () => ({
      length: units.length || 'ft',
      power: units.power || 'hp',
      range: units.range || 'nm',
      speed: units.speed || 'kn',
      volume: units.volume || 'gal',
      weight: units.weight || 'lbs',
      cleanImageURL: true,
      currency: DEFAULT_CURRENCY,
      similarBoatsMax: SIMILAR_BOATS_MAX,
    }),
    [units],
  );
};

/** A listing with all its details. All parts of its page share one request. */
export const useBoat = ({ id, ...options }: QueryOptions & { id: string }) => {
  const queryClient = useQueryClient();
  const params = useDetailParams();
  // Looked up once: unliking the boat while its details load must not remove the placeholder.
  const standIn = useMemo(() => findStandInBoat(queryClient, id), [queryClient, id]);
  const query = useQuery({
    ...options,
    ...boatQueryOptions.detail(id, params, { placeholderData: standIn }),
  });
  const { data } = query;

  const media = useMemo(
    () => getImageSourceObjects(data?.media, IMAGE_SIZES.GALLERY_THUMB),
    [data?.media],
  );
  const normalizedBoat = useMemo(() => data && normalizeBoatDetails(data), [data]);

  return { ...query, standIn, media, normalizedBoat };
};

/** Further listings, by their ids. */
export const useRelatedBoats = ({
  enabled,
  boatIds,
}: {
  enabled: boolean;
  boatIds: readonly number[];
}) => useQuery({ ...boatQueryOptions.relatedList(boatIds), enabled });
