import { useMemo } from 'react';

import { useAppSelector } from '@/store/hooks';
import { hasPosition, makeQuery, type SearchApiQuery } from '@/utils/search/searchRequest';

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
  return { queryParams, bodyParams, useCurrentLocation };
};

/**
 * The query of a results screen. The search lives in the store's search slice and is changed there.
 * Routes carry only a natural-language prompt (see `usePendingPrompt`).
 */
export const useSearchQuery = (): { query: SearchApiQuery; isNLPResolving: boolean } => {
  const { queryParams, bodyParams, useCurrentLocation } = useShownSearch();
  const isNLPResolving = usePendingPrompt();

  const settings = useAppSelector((state) => state.settings.settings);
  // Only a known position: a permission that is given or refused later is no new search yet.
  const location = useAppSelector(({ app: { permissions } }) =>
    useCurrentLocation && hasPosition(permissions.location) ? permissions.location : undefined,
  );

  const query = useMemo(
    () => ({
      ...makeQuery({
        search: { queryParams, useCurrentLocation: Boolean(location) },
        settings,
        location,
      }),
      bodyParams,
    }),
    [queryParams, settings, location, bodyParams],
  );
  return { query, isNLPResolving };
};
