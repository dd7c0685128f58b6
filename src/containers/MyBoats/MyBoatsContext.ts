import { createContext, useContext } from 'react';

import type { SavedSearchRecord } from '@/queries/savedSearches';

/** What the page of My Boats does for its tabs. */
export interface MyBoatsOperations {
  handleOnItemPress: (listingId: string | number) => void;
  handleSortChange: (sort: string) => void;
  handleSortButtonPress: () => void;
  handleSearch: (search: SavedSearchRecord) => Promise<void>;
  handleShowSavedSearchEdit: (search: SavedSearchRecord) => void;
  handleDeleteSavedSearch: (id: string) => void;
  /** Invites a guest to sign in. */
  showLoginModal: () => void;
  markAllSavedSearchesAsRead: () => Promise<void>;
  /** Saved searches with new matches. */
  updatedSearchIds: readonly string[];
  /** Liked boats with news. */
  updatedBoatIds: readonly string[];
}

export const MyBoatsContext = createContext<MyBoatsOperations | undefined>(undefined);

export const useMyBoatsContext = (): MyBoatsOperations => {
  const operations = useContext(MyBoatsContext);
  if (!operations) throw new Error('useMyBoatsContext must be used within MyBoatsContext.Provider');
  return operations;
};
