/*
 * Holds the draft of a search while it is edited and derives everything else from it. The draft
 * starts from the given search, the stored body parameters and the location flag. On each change
 * it is resolved into a query, which is counted, and the facets that come back are extended with
 * the selected values and turned into options. Corrections of hull values are written back into
 * the draft, which starts the same round again. The changes made here stay in local state; the
 * store is read but not written.
 */
import { useCallback, useMemo, useState } from 'react';

import type { SearchFacets } from '@/queries/facets';
import { useAppSelector } from '@/store/hooks';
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
import { withChosen } from './state/withChosen';
import { useAnchorScroll } from './useAnchorScroll';

const TITLE = 'Filters';
/**
 * One shared object, so that the memoized search does not see new body parameters on each render
 * after a reset.
 */
const NO_BODY_PARAMS = {};

export interface SearchFiltersOptions {
  /** The search to start from. */
  initialState: FilterState;
  handleClose: () => void;
  /** A saved search is edited, not the current one. */
  isSavedSearch?: boolean;
  /** Nothing of the current search is taken over. */
  isNewSearch?: boolean;
  /** Runs first when everything is reset. */
  handleReset?: () => void;
  /** What the header's back button does, in place of closing. */
  handleBack?: (state: FilterState) => void;
  /** The section to open at. */
  anchorId?: FilterAnchorId;
}

/** The parts of the edited search outside its query: body parameters and location flags. */
const useRestOfSearch = (isSavedSearch: boolean, isReset: boolean) => {
  // A saved search has its own body parameters and flags in the store, apart from those of the
  // current search.
  const bodyParams = useAppSelector(({ search }) =>
    isSavedSearch ? search.savedSearchesBodyParams : search.bodyParams,
  );
  const useCurrentLocation = useAppSelector(({ search }) =>
    isSavedSearch ? search.savedSearchesUseCurrentLocation : search.useCurrentLocation,
  );
  // For a saved search this is the same flag as above; the current search keeps a separate one for
  // where it starts.
  const startsNearUser = useAppSelector(({ search }) =>
    isSavedSearch ? search.savedSearchesUseCurrentLocation : search.startsNearUser,
  );
  return {
    bodyParams: isReset ? NO_BODY_PARAMS : bodyParams,
    useCurrentLocation: useCurrentLocation ?? false,
    startsNearUser: startsNearUser ?? false,
  };
};

/** The facets plus the selected values. Keeps the previous facets until new ones arrive. */
const useKnownFacets = (facets: SearchFacets | undefined, state: FilterState) => {
  const [known, setKnown] = useState(facets);
  // Setting state during render makes React render again at once with the new facets. The
  // comparison ends that, and while facets are undefined the previous ones stay, so the lists do
  // not empty during a count.
  if (facets && facets !== known) setKnown(facets);
  return useMemo(() => known && withChosen(known, state), [known, state]);
};

/** Only a zip code can be entered for a saved search: it takes the place of a stored position. */
const withoutPositionBesideZip = (state: FilterState): FilterState =>
  state.zip ? { ...state, useCurrentLocation: false, lat: '', lon: '' } : state;

/** The search while it is edited, with everything that the sections read and change. */
export const useSearchFilters = ({
  initialState,
  handleClose,
  isSavedSearch = false,
  isNewSearch = false,
  handleReset,
  handleBack,
  anchorId,
}: SearchFiltersOptions): FilterContextValue => {
  const [isReset, setIsReset] = useState(isNewSearch);
  const { bodyParams, useCurrentLocation, startsNearUser } = useRestOfSearch(
    isSavedSearch,
    isReset,
  );
  // The initializer runs on the first render alone, so later changes of initialState do not reach
  // a search being edited. The spread order matters: body parameter fields replace those of the
  // initial state, and the location flag comes last.
  const [state, setCurrentQueryParams] = useState<FilterState>(() => ({
    ...initialState,
    ...initBodyParamFilterFields(bodyParams),
    useCurrentLocation: isNewSearch ? startsNearUser : useCurrentLocation,
  }));
  // Derived, not written to the state: with a zip the position reads as empty, and when the zip is
  // cleared the stored position shows again.
  const currentQueryParams = useMemo(
    () => (isSavedSearch ? withoutPositionBesideZip(state) : state),
    [isSavedSearch, state],
  );
  // Kept as state without a setter, so the title stays what it was when the screen was opened.
  const [title] = useState((isSavedSearch && initialState.savedSearchName) || TITLE);
  const [resetCount, setResetCount] = useState(0);
  const [lockedScroll, setLockedScroll] = useState(false);
  const [showFilters, setShowFilters] = useState<ShownFilters>({});
  const [displayAdvancedFilters, setDisplayAdvancedFilters] = useState(false);
  const { resetScroll, ...scroll } = useAnchorScroll({ anchorId, setDisplayAdvancedFilters });

  const lengthUnit = useAppSelector(({ settings }) => settings.settings.length);
  // Resolved from the adjusted parameters, not the raw state, so a saved search with a zip is
  // counted without its position.
  const search = useMemo(
    () => resolveFilterState(currentQueryParams, bodyParams, lengthUnit),
    [currentQueryParams, bodyParams, lengthUnit],
  );
  const { data, isLoading: facetsLoading } = useSearchCount({
    queryParams: useSearchFilterQueryParams({ searchParams: search.queryParams }),
    useCurrentLocation: currentQueryParams.useCurrentLocation ?? false,
    bodyParams: search.bodyParams,
  });
  const editing = { currentQueryParams, setCurrentQueryParams };
  useHullShapeSlugMapping({ ...editing, facetsLookup: data?.facets });
  useHullMaterialCleanup({ ...editing, facets: data?.facets });
  // The selected values are merged in after the count, so they appear in the lists but are not
  // part of what the server returned.
  const facets = useKnownFacets(data?.facets, currentQueryParams);
  const { dropDownOptions, filterOptions } = useDropDownOptions(facets);

  // Resets the scroll before the caller closes, so a section still waited for cannot scroll the
  // list later.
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
    // Replaces the whole state where onReset clears named fields, so nothing of the initial search
    // is left. The reset flag is needed as well: without it the stored body parameters would go on
    // being mixed into the resolved search. The location flag returns to its starting value, not
    // simply to false.
    resetSearch: () => {
      handleReset?.();
      setIsReset(true);
      setResetCount((count) => count + 1);
      setCurrentQueryParams({
        ...DEFAULT_SEARCH_PARAMS,
        ...initBodyParamFilterFields(undefined),
        useCurrentLocation: startsNearUser,
      });
    },
    resetCount,
    search,
    isNewSearch: isReset,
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
