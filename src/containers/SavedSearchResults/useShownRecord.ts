import { useEffect, useRef } from 'react';

import { useSavedSearches } from '@/queries/savedSearches';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showSavedSearch } from '@/store/slices/search';
import { showFailure } from '@/utils/http';

/**
 * Finds a saved search by id and keeps the store in sync with the fetched list: a push notification
 * carries only the id, and a change that the server refused must be rolled back.
 */
export const useShownRecord = (searchId: string) => {
  const dispatch = useAppDispatch();
  const { data, error, isFetching, isFetchedAfterMount, refetch } = useSavedSearches();
  const record = data?.find(({ id }) => String(id) === searchId);
  const isShown = useAppSelector(({ search }) => String(search.savedSearchId) === searchId);

  // If the store already has this search, keep it: it may hold edits that the list lacks so far.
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

  return {
    record,
    isShown,
    hasFailed: !isShown && !record && error !== null && !isFetching,
    isMissing: !isShown && !record && !error && isFetchedAfterMount && !isFetching,
    retry: () => void refetch(),
  };
};
