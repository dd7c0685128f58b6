import isEqual from 'fast-deep-equal';
import { useEffect, useMemo } from 'react';

import { useAppSelector } from '@/store/hooks';
import { makeQuery, type SearchApiQuery } from '@/utils/search/searchRequest';

import { usePendingPrompt } from './usePendingPrompt';
import { useResultsRoute } from './useResultsRoute';
import { useShownSearch } from './useShownSearch';
import { useSteadyLocation } from './useSteadyLocation';

/**
 * The request of a results screen. The store's search slice owns the search: whoever changes it
 * dispatches there. The route only mirrors it, and what a route brings along is never taken over,
 * but for a prompt in plain words (`usePendingPrompt`).
 */
export const useSearchQuery = (): { query: SearchApiQuery; isNLPResolving: boolean } => {
  const { params, setParams } = useResultsRoute();
  const { queryParams, useCurrentLocation } = useShownSearch();
  const isNLPResolving = usePendingPrompt(useCurrentLocation);

  const settings = useAppSelector((state) => state.settings.settings);
  const location = useSteadyLocation();
  const bodyParams = useAppSelector(({ search }) => search.bodyParams);
  const universalLinkSearch = useAppSelector(({ search }) => search.universalLinkSearch);

  useEffect(() => {
    const query = { selectedOptions: queryParams, useCurrentLocation };
    if (!isEqual(params.query, query)) setParams({ query });
  }, [params.query, queryParams, useCurrentLocation, setParams]);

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
