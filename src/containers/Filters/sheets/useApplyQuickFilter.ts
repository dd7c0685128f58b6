/*
 * Returns a callback that writes the payload of a quick filter sheet to the search slice and then
 * logs the search. The query is always replaced, whereas the location switch and the body
 * parameters are touched only when the payload carries them.
 */
import { useCallback } from 'react';

import { setBodyParams, setQuery, setUseLocation } from '@/shared/slices/search';
import { useAppDispatch } from '@/store/hooks';
import {
  ACTION_TYPE,
  logSiteSearch,
  SearchMethods,
  SourceComponents,
  SourcePages,
} from '@/utils/analytics';

import type { QuickFilterApplyPayload } from './useBottomTabOverlay';

/** Makes a sheet's search the current one. */
export const useApplyQuickFilter = () => {
  const dispatch = useAppDispatch();
  return useCallback(
    ({ selectedOptions, useCurrentLocation, bodyParams }: QuickFilterApplyPayload) => {
      dispatch(setQuery(selectedOptions));
      // Compared with null because false must be dispatched too: it turns the switch off.
      if (useCurrentLocation !== null) dispatch(setUseLocation(useCurrentLocation));
      if (bodyParams) dispatch(setBodyParams(bodyParams));
      // Not awaited, and a rejection is ignored, so logging can't hold up or break the search.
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
