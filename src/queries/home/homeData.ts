/*
 * Fetches the home feed, caches it per position with React Query and hands it to the screens. Each
 * position has its own cache entry under the shared `home` key, and a new entry starts out with
 * the feed cached for an earlier one. The cached record keeps every type that leads somewhere;
 * trailers and engines are dropped later, when the hook selects from it. The hook and the prefetch
 * build their query from the same options, so they fill the same entries.
 */
import {
  queryOptions,
  useQuery,
  useQueryClient,
  type Query,
  type QueryClient,
  type UseQueryOptions,
} from '@tanstack/react-query';
import { useMemo } from 'react';

import { API_ROUTES } from '@/constants/apiRoutes';
import { DEFAULT_CURRENCY } from '@/constants/units';
import { showResults } from '@/navigation';
import { http } from '@/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Coordinates } from '@/store/slices/app/types';
import { beginSearch } from '@/store/slices/search';
import { MAX_BOATS } from '@/utils/boats/cards';
import type { ListingSummary } from '@/utils/boats/types';
import type { BrowseTypeEntry } from '@/utils/search/typeClass';

import { passOnHttpErrors } from '../passOn';
import { retryUpTo } from '../retries';

const TEN_MINUTES_MS = 10 * 60 * 1000;
const RETRIES = 2;
/**
 * Matches anywhere in a name and in any case, so "Boat Trailers" is caught. Without a `g` flag,
 * `test` carries no position over from one name to the next.
 */
const NO_BOATS = /trailer|engine/i;

export type HomeData = {
  boatsNearYou: ListingSummary[];
  browseByType: (BrowseTypeEntry & { imageUrl: string })[];
};

type Position = { lat: Coordinates['lat']; lon: Coordinates['long'] };
type Options<Data> = Partial<Omit<UseQueryOptions<HomeData, Error, Data>, 'queryKey' | 'queryFn'>>;

const all = ['home'] as const;

/**
 * React Query compares keys by content, so a new object with the same coordinates finds the same
 * entry. `ageRank` relies on the position being the second element.
 */
export const homeKeys = { all, home: (position: Position) => [...all, position] as const };

/** An entry without a type or a class leads nowhere. */
const leadsSomewhere = ({ query }: Partial<BrowseTypeEntry>) =>
  Boolean(query?.type || query?.classes?.length);

const fetchHome = async ({ lat, lon }: Position): Promise<HomeData> => {
  const { data } = await http.get<Partial<HomeData>>(API_ROUTES.HOME, {
    params: {
      ...(lat && { lat }),
      ...(lon && { lon }),
      enteredCurrency: DEFAULT_CURRENCY,
    },
  });
  // Throwing leaves the former data in the cache, where an empty feed would replace it. One list
  // is enough, and an empty array counts as one.
  if (!data.boatsNearYou && !data.browseByType) throw new Error('An empty record is no feed');
  const { boatsNearYou = [], browseByType = [] } = data;
  return { boatsNearYou, browseByType: browseByType.filter(leadsSomewhere) };
};

export const homeQueryOptions = {
  // `extra` is spread last, so a caller can override the retries or the stale time, but its type
  // shuts out the key and the fetch function.
  home: <Data = HomeData>(position: Position, extra?: Options<Data>) =>
    queryOptions<HomeData, Error, Data>({
      queryKey: homeKeys.home(position),
      queryFn: () =>
        passOnHttpErrors(
          () => fetchHome(position),
          'Failed to get home data',
          'Unable to get home data',
        ),
      retry: retryUpTo(RETRIES),
      retryDelay: 500,
      staleTime: TEN_MINUTES_MS,
      ...extra,
    }),
};

const withBoatTypesOnly = ({ boatsNearYou, browseByType }: HomeData): HomeData => ({
  boatsNearYou,
  browseByType: browseByType.filter(({ name }) => !NO_BOATS.test(name)),
});

/** A feed without a position has no boats, so it counts as older than any other. */
const ageRank = ({ queryKey, state }: Query) =>
  (queryKey as ReturnType<typeof homeKeys.home>)[1].lat ? state.dataUpdatedAt : 0;

/**
 * Ranks run from high to low: of 0, 1000 and 2000, the feed updated at 2000 wins.
 */
const latestFeed = (queryClient: QueryClient): HomeData | undefined =>
  queryClient
    .getQueryCache()
    .findAll({ queryKey: homeKeys.all, predicate: ({ state }) => state.data !== undefined })
    .sort((one, other) => ageRank(other) - ageRank(one))[0]?.state.data as HomeData | undefined;

/** The home feed for the device's position; the last one stays until a new position's is there. */
export const useHomeData = () => {
  const queryClient = useQueryClient();
  const { lat, long: lon } = useAppSelector(({ app }) => app.permissions.location);
  return useQuery(
    homeQueryOptions.home(
      { lat, lon },
      {
        select: withBoatTypesOnly,
        // Called only while this position's entry has no data. The update time of 0 marks the
        // borrowed feed as stale, so the position's own feed is still fetched despite the ten
        // minutes.
        initialData: () => latestFeed(queryClient),
        initialDataUpdatedAt: 0,
      },
    ),
  );
};

/** Boats near the user; empty unless searches start near the user or a zip code is set. */
export const useBoatsNearYou = () => {
  const dispatch = useAppDispatch();
  const { data } = useHomeData();
  const zip = useAppSelector(({ search }) => search.queryParams.zip);
  const startsNearUser = useAppSelector(({ search }) => search.startsNearUser);
  const isWanted = Boolean(startsNearUser || zip);

  const boatsNearYou = useMemo(
    () => (isWanted ? (data?.boatsNearYou ?? []).slice(0, MAX_BOATS) : []),
    [data, isWanted],
  );

  const onViewMoreNearBoats = () => {
    // A zip code wins over the device's location: with one set, `useCurrentLocation` is false.
    dispatch(beginSearch({ zip }, { useCurrentLocation: !zip }));
    showResults();
  };

  return { boatsNearYou, onViewMoreNearBoats };
};
