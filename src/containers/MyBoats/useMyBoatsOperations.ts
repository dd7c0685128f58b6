/*
 * Supplies the operations of the liked boats as one memoised object: presses on a boat or a saved
 * search become navigation, while the sort choice and the sign-up prompt become store dispatches.
 * The memo depends on dispatch alone, so the object and its handlers keep their identity between
 * renders.
 */
import { useMemo } from 'react';

import { navigate, SCREENS } from '@/navigation';
import { promptGuestSignup, setLikedBoatsSort } from '@/shared/slices/app/actions';
import { useAppDispatch } from '@/store/hooks';
import { LISTING_LOCATIONS } from '@/utils/analytics';

import type { MyBoatsOperations } from './MyBoatsContext';

/**
 * One shared array, so that the update lists keep the same reference even if the operations are
 * rebuilt.
 */
const NONE: readonly string[] = [];

export const useMyBoatsOperations = () => {
  const dispatch = useAppDispatch();
  const operations = useMemo(
    (): MyBoatsOperations => ({
      handleOnItemPress: (boatId) =>
        navigate(SCREENS.SINGLE_LISTING, {
          boatId: String(boatId),
          location: LISTING_LOCATIONS.LIKED_BOATS,
          listingType: 'Standard',
        }),
      handleSortChange: (sort) => void dispatch(setLikedBoatsSort(sort)),
      handleSortButtonPress: () => {},
      handleSearch: async ({ id }) => navigate(SCREENS.SAVED_SEARCH_RESULTS, { savedsearchid: id }),
      handleShowSavedSearchEdit: () => {},
      handleDeleteSavedSearch: () => {},
      showLoginModal: () => void dispatch(promptGuestSignup(true)),
      markAllSavedSearchesAsRead: async () => {},
      updatedSearchIds: NONE,
      updatedBoatIds: NONE,
    }),
    [dispatch],
  );
  return { operations };
};
