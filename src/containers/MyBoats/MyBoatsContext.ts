import { createContext, useContext } from 'react';

import type { SavedSearchRecord } from '@/queries/savedSearches';

/** The handlers and the ids of updated items that the My Boats page provides to its tabs. */
export interface MyBoats {
  handleOnItemPress: (listingId: string | number) => void;
  handleSortButtonPress: () => void;
  handleSearch: (search: SavedSearchRecord) => void;
  handleShowSavedSearchEdit: (search: SavedSearchRecord) => void;
  markAllSavedSearchesAsRead: () => Promise<void>;
  /** Saved searches with new matches. */
  updatedSearchIds: readonly string[];
  /** Liked boats with news. */
  updatedBoatIds: readonly string[];
}

export const MyBoatsContext = createContext<MyBoats | undefined>(undefined);

export const useMyBoatsContext = (): MyBoats => {
  const myBoats = useContext(MyBoatsContext);
  if (!myBoats) throw new Error('useMyBoatsContext must be used within MyBoatsContext.Provider');
  return myBoats;
};
