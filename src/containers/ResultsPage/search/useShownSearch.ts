import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { setSavedSearchesUseLocation, setUseLocation } from '@/shared/slices/search';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { useResultsRoute } from './useResultsRoute';

/** The search in the store that the screen shows: the main one, or the saved one being looked at. */
export const useShownSearch = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { isSavedSearch } = useResultsRoute();
  const queryParams = useAppSelector(({ search }) =>
    isSavedSearch ? search.savedSearchesQueryParams : search.queryParams,
  );
  const wantsLocation = useAppSelector(({ search }) =>
    isSavedSearch ? search.savedSearchesUseCurrentLocation : search.useCurrentLocation,
  );
  const hasLocation = useAppSelector(
    ({ app: { permissions } }) => permissions.location.enabled && permissions.location.available,
  );

  // Without a position nothing is near: the filters must not say otherwise.
  const isInVain = Boolean(wantsLocation) && !hasLocation;
  useEffect(() => {
    if (!isInVain || !isFocused) return;
    dispatch(isSavedSearch ? setSavedSearchesUseLocation(false) : setUseLocation(false));
  }, [isInVain, isFocused, isSavedSearch, dispatch]);

  return { queryParams, useCurrentLocation: Boolean(wantsLocation) && hasLocation };
};
