import { useMemo } from 'react';

import { useFacets } from '@/queries/facets';
import { useAppSelector } from '@/store/hooks';
import { useNewSearchFilterFlag } from '@/utils/remoteConfig';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';
import { hasPosition } from '@/utils/search/searchRequest';
import { makeTypeAndClassOptions } from '@/utils/search/typeClass';

import { getActiveFilters } from './activeFilters';
import { buildChips } from './buildChips';

const DEFAULT_SEARCH = { queryParams: DEFAULT_SEARCH_PARAMS, useCurrentLocation: false };

/** The chips that sum up the current search. */
export const useChips = () => {
  const queryParams = useAppSelector(({ search }) => search.queryParams);
  const bodyParams = useAppSelector(({ search }) => search.bodyParams);
  const nlpAppliedFields = useAppSelector(({ search }) => search.nlpAppliedFields);
  const units = useAppSelector((state) => state.settings.settings);
  const location = useAppSelector(({ app }) => app.permissions.location);
  // Without a position nothing is near.
  const useCurrentLocation = useAppSelector(
    ({ app, search }) => search.useCurrentLocation && hasPosition(app.permissions.location),
  );
  const { isNewSearchFiltersEnabled } = useNewSearchFilterFlag();

  const search = useMemo(
    () => ({ queryParams, bodyParams, useCurrentLocation, nlpAppliedFields }),
    [queryParams, bodyParams, useCurrentLocation, nlpAppliedFields],
  );
  const active = useMemo(
    () => getActiveFilters(search, isNewSearchFiltersEnabled),
    [search, isNewSearchFiltersEnabled],
  );

  const { data } = useFacets({
    search: DEFAULT_SEARCH,
    settings: units,
    location,
    enabled: active.has('multiFacetedBoatTypeClass'),
  });
  const typeClassOptions = useMemo(() => makeTypeAndClassOptions(data?.facets.class), [data]);

  return useMemo(
    () => buildChips({ search, active, units, typeClassOptions }),
    [search, active, units, typeClassOptions],
  );
};
