/*
 * Chooses the sheet for a given `kind` and connects it to the caller's data and callbacks. Quick
 * filters are recognized first and share one sheet, whose payload is written to the store before
 * the sheet closes. Sorting, saving and editing a saved search have a sheet each, fed from the
 * props. Any other kind draws nothing.
 */
import { useCallback, useMemo } from 'react';

import { useAppDispatch } from '@/store/hooks';
import { setBodyParams, setQuery, setUseLocation } from '@/store/slices/search';
import {
  ACTION_TYPE,
  logSiteSearch,
  SearchMethods,
  SourceComponents,
  SourcePages,
} from '@/utils/analytics';
import { BOTTOM_TAB_TYPE, type BottomTabType } from '@/utils/search/chipIds';

import type { BottomTabRendererProps } from './bottomTabTypes';
import { NewSortingPage } from './NewSortingPage';
import { isQuickFilter } from './quickFilters';
import { QuickFilterSheet } from './QuickFilterSheet';
import { SavedSearchBottomEdit } from './SavedSearchBottomEdit';
import { toSavedSearchOptions } from './savedSearchOptions';
import { SaveSearch } from './SaveSearch';
import type { QuickFilterApplyPayload } from './useBottomTabOverlay';

/** Makes a sheet's search the current one. */
const useApplyQuickFilter = () => {
  const dispatch = useAppDispatch();
  return useCallback(
    ({ selectedOptions, useCurrentLocation, bodyParams }: QuickFilterApplyPayload) => {
      dispatch(setQuery(selectedOptions));
      // Null means that the payload has no say about the location, so the store keeps its value.
      // False is a real choice and is dispatched, which a plain truthiness test would miss.
      if (useCurrentLocation !== null) dispatch(setUseLocation(useCurrentLocation));
      // When absent, the body parameters already in the store stay in force.
      if (bodyParams) dispatch(setBodyParams(bodyParams));
      // Logging is not awaited and a rejection is dropped, so a failed report can't disturb the
      // search.
      logSiteSearch({
        action_type: ACTION_TYPE.INTERNAL_SEARCH,
        search_method: SearchMethods.QuickFilterPills,
        source_page: SourcePages.Search,
        source_component: SourceComponents.QuickFilterPills,
      }).catch(() => {});
    },
    [dispatch],
  );
};

/**
 * The two omitted props return in another form: `kind` is the sheet to show, without null, and
 * `close` takes the place of `onHide`.
 */
interface Props extends Omit<BottomTabRendererProps, 'showBottomTab' | 'onHide'> {
  kind: BottomTabType;
  close: () => void;
}

/**
 * Default for the optional callbacks, so that the sheets can call them without a check.
 */
const ignore = () => {};

export const SheetContent = ({
  kind,
  close,
  query,
  bodyParams,
  previousSelectedSort,
  onApplySort = ignore,
  isLikedBoats = false,
  selectedSavedSearch = null,
  onViewResults = ignore,
  onDeleteSavedSearch = ignore,
}: Props) => {
  const applyQuickFilter = useApplyQuickFilter();
  // Computed for all kinds because a hook can't sit inside a branch, although the save sheet alone
  // uses it. It is worked out again when `query` is a different object; a missing query counts as
  // one without filters.
  const savedOptions = useMemo(() => toSavedSearchOptions(query ?? {}), [query]);

  // Also narrows `kind` to the ids that `QuickFilterSheet` accepts.
  if (isQuickFilter(kind)) {
    return (
      <QuickFilterSheet
        filter={kind}
        onPressCancel={close}
        onPressApply={(payload) => {
          // The store is updated before the close, so whatever reacts to the closing finds the new
          // search in place.
          applyQuickFilter(payload);
          close();
        }}
      />
    );
  }
  switch (kind) {
    case BOTTOM_TAB_TYPE.SORT:
      return (
        <NewSortingPage
          selectedSort={previousSelectedSort}
          onApplySort={onApplySort}
          isLikedBoats={isLikedBoats}
          onHide={close}
        />
      );
    case BOTTOM_TAB_TYPE.SAVE_SEARCH:
      return <SaveSearch queryOptions={savedOptions} bodyParams={bodyParams} onHide={close} />;
    case BOTTOM_TAB_TYPE.SAVED_SEARCH_EDIT:
      return (
        <SavedSearchBottomEdit
          selectedSearch={selectedSavedSearch}
          onClose={close}
          onViewResults={onViewResults}
          onDelete={onDeleteSavedSearch}
        />
      );
    default:
      return null;
  }
};
