import { queryOptions, useQuery } from '@tanstack/react-query';

import { API_ROUTES } from '@/constants/apiRoutes';
import type { UnitSystem } from '@/constants/units';
import { http } from '@/store';
import { useAppSelector } from '@/store/hooks';
import type { LocationPermissionState } from '@/store/slices/app/types';
import { isGone } from '@/utils/http';
import type { SearchBodyParams, UnknownRecord } from '@/utils/search/bodyParams';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';
import {
  buildSearchQuery,
  buildSearchRequestOptions,
  makeQuery,
} from '@/utils/search/searchRequest';
import type { ClassFacet } from '@/utils/search/typeClass';

import { passOnHttpErrors } from './passOn';
import { retryUpTo } from './retries';

export type HullFacet = { heading?: string; value?: string };
export type MakeFacet = { value: string };
export type MakeModelFacet = MakeFacet & { model?: MakeFacet[] };

/** The values that each filter can still take. */
export type SearchFacets = {
  class?: ClassFacet[];
  make?: MakeFacet[];
  makeModel?: MakeModelFacet[];
  hullMaterial?: HullFacet[];
  hullShape?: HullFacet[];
};

export type FacetsResult = { facets: SearchFacets; count: number };

/** The inputs that determine a facets request. */
export type FacetsParams = {
  search: {
    queryParams: SearchQueryParams;
    useCurrentLocation?: boolean | null;
    bodyParams?: SearchBodyParams;
  };
  settings: UnitSystem;
  location: LocationPermissionState;
};

const FIVE_MINUTES_MS = 5 * 60 * 1000;
const RETRIES = 2;
const NEXT_TRY_MS = 5000;
const LONGEST_PAUSE_MS = 60_000;

type SearchAnswer = { search: { count: number | string }; facets?: SearchFacets };

const all = ['facets'] as const;

export const facetsKeys = { all, list: (query: UnknownRecord) => [...all, query] as const };

/** Boats without a make or class leave entries without a value, and some models come as numbers. */
const named = <Entry extends MakeFacet>(entries?: Entry[]): Entry[] | undefined =>
  entries?.flatMap((entry) => (entry.value ? { ...entry, value: String(entry.value) } : []));

const fetchFacets = async (query: UnknownRecord): Promise<FacetsResult> => {
  const { body, requestConfig } = buildSearchRequestOptions(query);
  const { data } = await http.post<SearchAnswer>(API_ROUTES.SEARCH, body, requestConfig);
  const { facets = {}, search } = data;
  return {
    facets: {
      ...facets,
      class: named(facets.class),
      make: named(facets.make),
      makeModel: named(facets.makeModel)?.map((row) => ({ ...row, model: named(row.model) })),
    },
    count: Number(search.count),
  };
};

export const facetsQueryOptions = {
  list: (params: FacetsParams) => {
    // Keyed by the built query, so that moving the device refetches only searches near the user.
    const query = buildSearchQuery({ ...makeQuery(params), bodyParams: params.search.bodyParams });
    return queryOptions({
      queryKey: facetsKeys.list(query),
      queryFn: () =>
        passOnHttpErrors(() => fetchFacets(query), 'Failed to get facets', 'getFacets'),
      retry: retryUpTo(RETRIES),
      retryDelay: 500,
      staleTime: FIVE_MINUTES_MS,
      // A count that failed recovers by itself; each failure doubles the pause, to spare the backend.
      refetchInterval: ({ state: { status, error, errorUpdateCount } }) =>
        status === 'error' &&
        !isGone(error) &&
        Math.min(NEXT_TRY_MS * 2 ** (errorUpdateCount - 1), LONGEST_PAUSE_MS),
    });
  },
};

/** How many boats a search finds, and what its filters can still be set to. */
export const useFacets = ({ enabled = true, ...params }: FacetsParams & { enabled?: boolean }) =>
  useQuery({ ...facetsQueryOptions.list(params), enabled });

const EVERYWHERE = { queryParams: DEFAULT_SEARCH_PARAMS, useCurrentLocation: false };

/** All classes of boats with their names. */
export const useBoatClasses = (enabled: boolean): ClassFacet[] | undefined => {
  const settings = useAppSelector((state) => state.settings.settings);
  const location = useAppSelector(({ app }) => app.permissions.location);
  return useFacets({ search: EVERYWHERE, settings, location, enabled }).data?.facets.class;
};
