/*
 * Puts a saved search into the store and then raises the flag that shows the editor, so the record
 * is already there when the editor opens. Closing only lowers the flag and leaves the store as it
 * is.
 */
import { useCallback, useState } from 'react';

import type { SavedSearchRecord } from '@/queries/savedSearches';
import { useAppDispatch } from '@/store/hooks';
import { showSavedSearch } from '@/store/slices/search';

/** Opens and closes the editor of saved searches, `SavedSearchFilters`. */
export const useEditSavedSearch = () => {
  const dispatch = useAppDispatch();
  const [displayFilters, setDisplayFilters] = useState(false);

  return {
    displayFilters,
    editSavedSearch: useCallback(
      (record: SavedSearchRecord) => {
        // A record without a search path is ignored: neither the store nor the flag changes.
        if (!record.search?.path) return;
        dispatch(showSavedSearch(record));
        setDisplayFilters(true);
      },
      [dispatch],
    ),
    closeFilters: useCallback(() => setDisplayFilters(false), []),
  };
};
