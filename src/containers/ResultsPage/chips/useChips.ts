/*
 * Gathers the search, the units and the boat classes from the store and a query, and derives the
 * chips from them. Each step is memoized on the one before, so the chips are rebuilt only when an
 * input changes.
 */
import { useMemo } from 'react';

import { useBoatClasses } from '@/queries/facets';
import { useAppSelector } from '@/store/hooks';
import { isNearPosition } from '@/utils/search/searchRequest';
import { makeTypeAndClassOptions } from '@/utils/search/typeClass';

import { getActiveFilters } from './activeFilters';
import { buildChips } from './buildChips';

/** The chips that sum up the current search. */
export const useChips = () => {
  const queryParams = useAppSelector(({ search }) => search.queryParams);
  const bodyParams = useAppSelector(({ search }) => search.bodyParams);
  const nlpAppliedFields = useAppSelector(({ search }) => search.nlpAppliedFields);
  const units = useAppSelector((state) => state.settings.settings);
  // "Near me" counts as active only if a position is available.
  const useCurrentLocation = useAppSelector(({ app, search }) =>
    isNearPosition(search.queryParams, search.useCurrentLocation, app.permissions.location),
  );

  // Keeps one object identity while its parts are unchanged; a new object on every render would
  // defeat the memos below.
  const search = useMemo(
    () => ({ queryParams, bodyParams, useCurrentLocation, nlpAppliedFields }),
    [queryParams, bodyParams, useCurrentLocation, nlpAppliedFields],
  );
  const active = useMemo(() => getActiveFilters(search), [search]);

  // The classes serve to label the type and class chip, so the hook is told whether that filter is
  // set.
  const classes = useBoatClasses(active.has('multiFacetedBoatTypeClass'));
  const typeClassOptions = useMemo(() => makeTypeAndClassOptions(classes), [classes]);

  return useMemo(
    () => buildChips({ search, active, units, typeClassOptions }),
    [search, active, units, typeClassOptions],
  );
};
