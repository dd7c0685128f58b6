/*
 * Lists saved searches as small or large cards and runs the one that is pressed. A press makes its
 * search the current one in the store, closes the surrounding window if there is one, and then
 * shows the results. Deleting is passed up to the owner, which also supplies the rows. An empty
 * list explains itself in one of two ways, depending on whether a name filter is active.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { List } from '@/components/layout/List';
import { NoRows } from '@/components/pickers/CheckList';
import { showResults } from '@/navigation';
import type { SavedSearchRecord } from '@/queries/savedSearches';
import { useAppDispatch } from '@/store/hooks';
import { executeSavedSearch } from '@/store/slices/search';
import { legacyColors } from '@/theme';

import { NoneSaved, TYPES } from './NoneSaved';
import { SavedSearchCard } from './SavedSearchCard';
import { SavedSearchSmallCard } from './SavedSearchSmallCard';

export const CARD_TYPE = { SMALL: 'SMALL', LARGE: 'LARGE' } as const;

type CardType = (typeof CARD_TYPE)[keyof typeof CARD_TYPE];

/** Makes a saved search the current one and shows its results. */
const useRunSavedSearch = (onCloseModal?: () => void) => {
  const dispatch = useAppDispatch();
  // The callback stays the same while onCloseModal does, so the memoized cards need not render
  // again. An owner that passes a new function on each render loses this.
  return useCallback(
    ({ search }: SavedSearchRecord) => {
      // The store is updated before the navigation, so the results screen finds the new search
      // when it shows.
      dispatch(executeSavedSearch(search));
      onCloseModal?.();
      showResults();
    },
    [dispatch, onCloseModal],
  );
};

interface Props {
  typeOfList?: CardType;
  savedSearches: readonly SavedSearchRecord[];
  /** Called with the search's id, or with its row index if it has none. */
  deleteSavedSearch?: (idOrRow: string | number) => void;
  /**
   * Also called when the button of the empty list is pressed.
   */
  onCloseModal?: () => void;
  /** The list is filtered by a typed name. */
  isNarrowed?: boolean;
}

/** The saved searches; the one that is pressed is run. */
export const SavedSearchesList = ({
  typeOfList = CARD_TYPE.LARGE,
  savedSearches,
  deleteSavedSearch,
  onCloseModal,
  isNarrowed = false,
}: Props) => {
  const executeSearch = useRunSavedSearch(onCloseModal);
  return (
    <List
      testID="saved_searches_view"
      data={savedSearches}
      keyExtractor={({ type }, index) => `${type}_${index}`}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      ListEmptyComponent={
        isNarrowed ? (
          <NoRows text="No saved search has this name." />
        ) : (
          <NoneSaved type={TYPES.SEARCH} onLeave={onCloseModal} />
        )
      }
      renderItem={({ item, index }) => {
        // Both cards take the same props; only the large one gets the delete callback. The index
        // doubles as the card's test id, as in item-0.
        const card = { search: item, idx: index, executeSearch };
        return typeOfList === CARD_TYPE.SMALL ? (
          <SavedSearchSmallCard {...card} />
        ) : (
          <SavedSearchCard {...card} deleteSearch={deleteSavedSearch} />
        );
      }}
    />
  );
};

/**
 * flexGrow lets the content fill the screen even with few rows, which gives the empty state room
 * to centre itself.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    paddingBottom: 12,
    backgroundColor: legacyColors.color.savedBackground,
  },
});
