import { useMemo, useState } from 'react';

import type { LocationPermissionState } from '@/shared/slices/app/types';
import { useAppSelector } from '@/store/hooks';
import { makeQuery, type SearchApiQuery } from '@/utils/search/searchRequest';

import { usePendingPrompt } from './usePendingPrompt';
import { useResultsRoute } from './useResultsRoute';

/** The search in the store that the screen shows: the main one, or the saved one being looked at. */
const useShownSearch = () => {
  const { isSavedSearch } = useResultsRoute();
  const queryParams = useAppSelector(({ search }) =>
    isSavedSearch ? search.savedSearchesQueryParams : search.queryParams,
  );
  const bodyParams = useAppSelector(({ search }) =>
    isSavedSearch ? search.savedSearchesBodyParams : search.bodyParams,
  );
  const useCurrentLocation = useAppSelector(({ search }) =>
    Boolean(isSavedSearch ? search.savedSearchesUseCurrentLocation : search.useCurrentLocation),
  );
  const universalLinkSearch = useAppSelector(
    ({ search }) => search.universalLinkSearch && !isSavedSearch,
  );
  return { queryParams, bodyParams, useCurrentLocation, universalLinkSearch };
};

/** About a mile. */
const NEAR_DEGREES = 0.015;

const isFarFrom = (one: LocationPermissionState, other: LocationPermissionState): boolean => {
  if (one.enabled !== other.enabled || one.available !== other.available) return true;
  if (one.lat === '' || other.lat === '') return one.lat !== other.lat;
  const distance = Math.max(
    Math.abs(one.lat - other.lat),
    Math.abs(Number(one.long) - Number(other.long)),
  );
  return distance > NEAR_DEGREES;
};

/**
 * Where the user searches from. The device finds itself anew whenever the app comes back, a few
 * steps off each time: that must not turn the list the user was reading into another search.
 */
const useSteadyLocation = (): LocationPermissionState => {
  const location = useAppSelector(({ app }) => app.permissions.location);
  const [steady, setSteady] = useState(location);
  if (location === steady || !isFarFrom(location, steady)) return steady;
  setSteady(location);
  return location;
};

/**
 * The request of a results screen. The store's search slice owns the search: whoever changes it
 * dispatches there. No route carries it, but for a prompt in plain words (`usePendingPrompt`).
 */
export const useSearchQuery = (): { query: SearchApiQuery; isNLPResolving: boolean } => {
  const { queryParams, bodyParams, useCurrentLocation, universalLinkSearch } = useShownSearch();
  const isNLPResolving = usePendingPrompt(useCurrentLocation);

  const settings = useAppSelector((state) => state.settings.settings);
  const location = useSteadyLocation();

  const query = useMemo(
    () => ({
      ...makeQuery({
        search: { queryParams, useCurrentLocation },
        settings,
        location,
        universalLinkSearch,
      }),
      bodyParams,
    }),
    [queryParams, useCurrentLocation, settings, location, universalLinkSearch, bodyParams],
  );
  return { query, isNLPResolving };
};
