import { useCallback, useEffect, useMemo, useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import type { SearchBodyParams } from '@/utils/search/bodyParams';
import { DEFAULT_SEARCH_PARAMS, type FilterAnchorId } from '@/utils/search/searchFields';

import {
  useDropDownOptions,
  useHullMaterialCleanup,
  useHullShapeSlugMapping,
  useSearchFilterQueryParams,
} from './state/facetOptions';
import { initBodyParamFilterFields, resolveFilterState } from './state/resolveFilterState';
import type { FilterContextValue, FilterField, FilterState, ShownFilters } from './state/types';
import { useSearchCount } from './state/useSearchCount';
import { useAnchorScroll } from './useAnchorScroll';

const TITLE = 'Filters';

export interface SearchFiltersOptions {
  /** The search to start from. */
  initialState: FilterState;
  handleClose: () => void;
  /** A saved search is edited, not the current one. */
  isSavedSearch?: boolean;
  /** Runs first when everything is reset. */
  handleReset?: () => void;
  /** What the header's back button does, in place of closing. */
  handleBack?: (state: FilterState) => void;
  /** The section to open at. */
  anchorId?: FilterAnchorId;
}

/** What the edited search has beside its query. */
const useRestOfSearch = (isSavedSearch: boolean) => {
  const bodyParams = useAppSelector(({ search }) =>
    isSavedSearch ? search.savedSearchesBodyParams : search.bodyParams,
  );
  const useCurrentLocation = useAppSelector(({ search }) =>
    isSavedSearch ? search.savedSearchesUseCurrentLocation : search.useCurrentLocation,
  );
  return { bodyParams, useCurrentLocation: useCurrentLocation ?? false };
};

/** The count of the search as it would be applied now. */
const useCount = (state: FilterState, bodyParams: SearchBodyParams) => {
  const lengthUnit = useAppSelector(({ settings }) => settings.settings.length);
  const resolved = useMemo(
    () => resolveFilterState(state, bodyParams, lengthUnit),
    [state, bodyParams, lengthUnit],
  );
  return useSearchCount({
    queryParams: useSearchFilterQueryParams({ searchParams: resolved.queryParams }),
    useCurrentLocation: state.useCurrentLocation ?? false,
    bodyParams: resolved.bodyParams,
  });
};

/** Only a zip code can be entered for a saved search: it takes the place of a stored position. */
const withoutPositionBesideZip = (state: FilterState): FilterState =>
  state.zip ? { ...state, useCurrentLocation: false, lat: '', lon: '' } : state;

/** The search while it is edited, with everything that the sections read and change. */
export const useSearchFilters = ({
  initialState,
  handleClose,
  isSavedSearch = false,
  handleReset,
  handleBack,
  anchorId,
}: SearchFiltersOptions): FilterContextValue => {
  const { bodyParams, useCurrentLocation } = useRestOfSearch(isSavedSearch);
  const [state, setCurrentQueryParams] = useState<FilterState>(() => ({
    ...initialState,
    ...initBodyParamFilterFields(bodyParams),
    useCurrentLocation,
  }));
  const currentQueryParams = useMemo(
    () => (isSavedSearch ? withoutPositionBesideZip(state) : state),
    [isSavedSearch, state],
  );
  const [title] = useState((isSavedSearch && initialState.savedSearchName) || TITLE);
  const [resetCount, setResetCount] = useState(0);
  const [lockedScroll, setLockedScroll] = useState(false);
  const [showFilters, setShowFilters] = useState<ShownFilters>({});
  const [displayAdvancedFilters, setDisplayAdvancedFilters] = useState(false);
  const { resetScroll, ...scroll } = useAnchorScroll({ anchorId, setDisplayAdvancedFilters });

  const { data, isLoading: facetsLoading } = useCount(currentQueryParams, bodyParams);
  const facets = data?.facets;
  const editing = { currentQueryParams, setCurrentQueryParams };
  useHullShapeSlugMapping({ ...editing, facetsLookup: facets });
  const { dropDownOptions, filterOptions } = useDropDownOptions(facets);
  useHullMaterialCleanup({ ...editing, facetsLoading, dropDownOptions });

  const isAskedToSignUp = useAppSelector(({ app }) => app.promptSignUp);
  useEffect(() => {
    if (isAskedToSignUp) handleClose();
    // Only the question itself closes the filters, not a new `handleClose`.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isAskedToSignUp]);

  const onBack = () => {
    resetScroll();
    handleClose();
  };

  return {
    ...scroll,
    currentQueryParams,
    handleChange: useCallback<FilterContextValue['handleChange']>(
      (field, value) => setCurrentQueryParams((state) => ({ ...state, [field]: value })),
      [],
    ),
    onReset: useCallback(
      (fields: readonly FilterField[]) =>
        setCurrentQueryParams((state) => ({
          ...state,
          ...Object.fromEntries(fields.map((field) => [field, undefined])),
          page: 1,
        })),
      [],
    ),
    resetSearch: () => {
      handleReset?.();
      setResetCount((count) => count + 1);
      setCurrentQueryParams({
        ...DEFAULT_SEARCH_PARAMS,
        ...initBodyParamFilterFields(undefined),
        useCurrentLocation,
      });
    },
    resetCount,
    currentCount: data?.count,
    facetsLoading,
    facets,
    filterOptions,
    dropDownOptions,
    isSavedSearch,
    title,
    handleBack: handleBack ?? onBack,
    onBack,
    handleClose: onBack,
    showFilters,
    setShowFilters,
    displayAdvancedFilters,
    setDisplayAdvancedFilters,
    lockedScroll,
    setLockedScroll,
  };
};
