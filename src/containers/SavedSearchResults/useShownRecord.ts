import { useEffect, useRef } from 'react';

import { useSavedSearches } from '@/queries/savedSearches';
import { useAppDispatch, useAppSelector, useHasAccount } from '@/store/hooks';
import { showSavedSearch } from '@/store/slices/search';
import { showFailure } from '@/utils/http';

/**
 * The saved search with the id. The screen shows what the list holds of it: a push message brings
 * nothing but the id, and a change that was refused has to go again.
 */
export const useShownRecord = (searchId: string) => {
  const dispatch = useAppDispatch();
  const hasAccount = useHasAccount();
  const { data, error, isFetching, isFetchedAfterMount, refetch } = useSavedSearches();
  const record = data?.find(({ id }) => String(id) === searchId);
  const isShown = useAppSelector(({ search }) => String(search.savedSearchId) === searchId);

  // Who comes with the search already shown may have changed it: the list knows that a bit later.
  const followed = useRef(isShown ? record : undefined);
  useEffect(() => {
    if (!record || record === followed.current) return;
    followed.current = record;
    dispatch(showSavedSearch(record));
  }, [record, dispatch]);

  // A list that was fetched earlier may not know the search yet.
  const isOutdated = data !== undefined && !record && !isFetchedAfterMount;
  useEffect(() => {
    if (isOutdated) void refetch({ cancelRefetch: false });
  }, [isOutdated, refetch]);

  useEffect(() => {
    if (error && isShown) showFailure(error, error.message);
  }, [error, isShown]);

  const isLoading = hasAccount && !error && (isFetching || !isFetchedAfterMount);
  return {
    record,
    isShown,
    hasFailed: !isShown && !record && error !== null && !isFetching,
    isMissing: !isShown && !record && !error && !isLoading,
    retry: () => void refetch(),
  };
};
