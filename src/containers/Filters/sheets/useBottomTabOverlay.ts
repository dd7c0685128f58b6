/*
 * Keeps a draft of a few filters over the search in the store and works out the whole search that
 * applying it would give. Edits collect in `changes`, `filters` lays them over the stored values,
 * and `payload` folds the result back into the rest of the search. The payload also feeds the
 * result count, so the count follows the edits while the store stays untouched. Pass the same
 * `fields` array on each render: the memos and `reset` depend on its identity.
 */
import { useCallback, useMemo, useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import type { SearchBodyParams } from '@/utils/search/bodyParams';
import { DEFAULT_SEARCH_PARAMS, type SearchQueryParams } from '@/utils/search/searchFields';

import { initBodyParamFilterFields, resolveFilterState } from '../state/resolveFilterState';
import type { FilterContextValue, FilterField, FilterState } from '../state/types';
import { useSearchCount } from '../state/useSearchCount';

/** The whole search with a sheet's changes. */
export type QuickFilterApplyPayload = {
  selectedOptions: SearchQueryParams;
  useCurrentLocation: boolean | null;
  /** Absent when the sheet leaves the body parameters alone. */
  bodyParams?: SearchBodyParams;
};

const DEFAULTS: FilterState = DEFAULT_SEARCH_PARAMS;

const pick = (state: FilterState, fields: readonly FilterField[]): FilterState =>
  Object.fromEntries(fields.map((field) => [field, state[field]]));

/** A few filters edited apart from the search, which stays as it is until the payload is used. */
export const useBottomTabOverlay = (fields: readonly FilterField[]) => {
  const { queryParams, bodyParams, useCurrentLocation } = useAppSelector(({ search }) => search);
  const lengthUnit = useAppSelector(({ settings }) => settings.settings.length);
  // Holds edited fields only. Emptying it would bring the stored values back, so `reset` writes
  // the defaults into it instead.
  const [changes, setChanges] = useState<FilterState>({});

  // Later spreads win: stored values, then a stored location choice unless it is null, then the
  // edits.
  const filters = useMemo(
    () => ({
      ...pick({ ...queryParams, ...initBodyParamFilterFields(bodyParams) }, fields),
      ...(useCurrentLocation !== null && { useCurrentLocation }),
      ...changes,
    }),
    [queryParams, bodyParams, useCurrentLocation, fields, changes],
  );

  const payload = useMemo((): QuickFilterApplyPayload => {
    const { useCurrentLocation: isNearUser = null, beamMin, beamMax, ...query } = filters;
    const search = {
      selectedOptions: { ...queryParams, ...query },
      useCurrentLocation: isNearUser,
    };
    // `beamMin` alone decides whether the sheet touches the body, so list `beamMax` together with
    // it.
    if (!fields.includes('beamMin')) return search;
    const beam = resolveFilterState({ beamMin, beamMax }, bodyParams, lengthUnit);
    // When the result has none, the empty object replaces the stored specifications.
    const { specifications = {} } = beam.bodyParams;
    return { ...search, bodyParams: { ...bodyParams, specifications } };
  }, [filters, queryParams, bodyParams, fields, lengthUnit]);

  const { data, isLoading } = useSearchCount({
    queryParams: payload.selectedOptions,
    useCurrentLocation: payload.useCurrentLocation,
    bodyParams: payload.bodyParams ?? bodyParams,
  });
  const [lastCount, setLastCount] = useState<number>();
  // Set during render; the comparison stops React from rendering in a loop.
  if (data && data.count !== lastCount) setLastCount(data.count);

  return {
    filters,
    payload,
    /** While a new count loads, the last one stays. */
    count: isLoading ? lastCount : data?.count,
    handleChange: useCallback<FilterContextValue['handleChange']>(
      (field, value) => setChanges((before) => ({ ...before, [field]: value })),
      [],
    ),
    /** Resets the sheet's fields, except `useCurrentLocation`. */
    reset: useCallback(
      () =>
        setChanges((before) => ({
          ...before,
          ...Object.fromEntries(
            fields
              .filter((field) => field !== 'useCurrentLocation')
              .map((field) => [field, DEFAULTS[field] ?? '']),
          ),
        })),
      [fields],
    ),
  };
};
