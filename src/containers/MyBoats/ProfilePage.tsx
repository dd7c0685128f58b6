/*
 * Puts together the page: header and tabs inside a context provider, with the search editor and
 * the bottom sheet beside them. The tabs call handlers from the context, which navigate, write to
 * the store or set the one piece of sheet state kept here. From that state the page derives which
 * sheet to show and for which search. Editing goes from the sheet to the editor, and closing the
 * editor clears the sheet too. Deleting first asks the user and hides the sheet once they agree.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomTabRenderer } from '@/containers/Filters/sheets/BottomTabRenderer';
import { SavedSearchFilters } from '@/containers/SavedSearchResults/SavedSearchFilters';
import { useEditSavedSearch } from '@/containers/SavedSearchResults/useEditSavedSearch';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { navigate, SCREENS } from '@/navigation';
import { usePrefetchSavedSearchResults, type SavedSearchRecord } from '@/queries/savedSearches';
import { useUpdatedSearches } from '@/queries/updatedSearches';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { setLikedBoatsSort } from '@/store/slices/app/actions';
import { showSavedSearch } from '@/store/slices/search';
import {
  DETAILED_PAGE,
  FIREBASE_EVENTS,
  getSortMethodForAnalytics,
  LISTING_LOCATIONS,
  sendEvent,
} from '@/utils/analytics';

import { MyBoatsContext, type MyBoats } from './MyBoatsContext';
import { MyBoatsHeader } from './MyBoatsHeader';
import { MyBoatsTabNavigator } from './MyBoatsTabNavigator';
import { useDeleteSavedSearch } from './useDeleteSavedSearch';
import { useMyBoatsAnalytics } from './useMyBoatsAnalytics';

/** What slides up over the tabs: the sorts, or a saved search that can be edited or deleted. */
type Sheet = 'sort' | SavedSearchRecord;

/**
 * Builds the context value. It is memoised so that opening a sheet, which renders the page again,
 * does not also render each consumer of the context.
 */
const useMyBoats = (showSheet: (sheet: Sheet) => void): MyBoats => {
  // `getState` lets the sort handler read the current order at the moment of the press, without a
  // subscription that would rebuild the value at each change of order.
  const { dispatch, getState } = useAppStore();
  const { updatedSearchIds, updatedBoatIds, markAllSavedSearchesAsRead, markUpdatedBoatAsRead } =
    useUpdatedSearches();

  return useMemo(
    () => ({
      handleOnItemPress: (listingId) => {
        const boatId = String(listingId);
        const location = LISTING_LOCATIONS.LIKED_BOATS;
        navigate(SCREENS.SINGLE_LISTING, { boatId, location, listingType: 'Standard' });
        // Not awaited: the page opens at once, whatever becomes of the update.
        void markUpdatedBoatAsRead(boatId);
      },
      handleSortButtonPress: () => {
        sendEvent(FIREBASE_EVENTS.SORT_RESULTS, {
          sort_method: getSortMethodForAnalytics(getState().app.likedBoatsSort),
          detailed_page_name: DETAILED_PAGE.SAVED_BOAT_LIST,
        });
        showSheet('sort');
      },
      handleSearch: (search) => {
        // Goes before the navigation, so that the store already has the search when the results
        // page renders.
        dispatch(showSavedSearch(search));
        navigate(SCREENS.SAVED_SEARCH_RESULTS, { savedsearchid: String(search.id) });
      },
      handleShowSavedSearchEdit: showSheet,
      markAllSavedSearchesAsRead,
      updatedSearchIds,
      updatedBoatIds,
    }),
    [
      dispatch,
      getState,
      showSheet,
      markAllSavedSearchesAsRead,
      markUpdatedBoatAsRead,
      updatedSearchIds,
      updatedBoatIds,
    ],
  );
};

/** The My Boats page: liked boats, saved searches, messages and the user's own listings. */
export const ProfilePage = () => {
  const dispatch = useAppDispatch();
  // Null means no sheet. A single state for both kinds makes it impossible to have two open at
  // once.
  const [sheet, setSheet] = useState<Sheet | null>(null);
  const hideSheet = useCallback(() => setSheet(null), []);
  // A state setter keeps its identity, so it does not upset the memo inside.
  const myBoats = useMyBoats(setSheet);
  const { displayFilters, editSavedSearch, closeFilters } = useEditSavedSearch();
  // The callback runs on "Delete" alone; after "Cancel" the sheet is still open.
  const askToDelete = useDeleteSavedSearch(hideSheet);
  const sort = useAppSelector(({ app }) => app.likedBoatsSort);
  const search = sheet === 'sort' ? null : sheet;
  // A saved search gives 'saved_search_edit', 'sort' gives 'sort', and null stays null.
  const sheetKind = search ? 'saved_search_edit' : sheet && 'sort';
  useMyBoatsAnalytics();
  usePrefetchSavedSearchResults();

  return (
    <ScreenLayout>
      <MyBoatsContext.Provider value={myBoats}>
        <MyBoatsHeader />
        <View testID="profile-page-container" style={styles.tabs}>
          <MyBoatsTabNavigator />
        </View>
      </MyBoatsContext.Provider>
      <SavedSearchFilters
        displayModal={displayFilters}
        handleClose={() => {
          // The sheet state may have been set again by a press that reached the list while the
          // editor was open. Without clearing it here, that sheet would slide up as soon as the
          // editor closes.
          closeFilters();
          hideSheet();
        }}
      />
      <BottomTabRenderer
        // No sheet while the editor is open: a double press on "Edit" can hit the list beneath.
        showBottomTab={displayFilters ? null : sheetKind}
        onHide={hideSheet}
        isLikedBoats
        previousSelectedSort={sort}
        onApplySort={(chosen) => chosen.sort && dispatch(setLikedBoatsSort(chosen.sort))}
        selectedSavedSearch={search}
        onViewResults={() => {
          // `search` comes from the sheet state, so it is handed to the editor before that state
          // is cleared.
          if (search) editSavedSearch(search);
          hideSheet();
        }}
        onDeleteSavedSearch={askToDelete}
      />
    </ScreenLayout>
  );
};

const styles = StyleSheet.create({ tabs: { flex: 1 } });
