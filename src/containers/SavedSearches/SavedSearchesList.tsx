import type { SavedSearchRecord } from '@/queries/savedSearches';
import { List } from '@/shared/components/layout/List';
import type { SearchSliceState } from '@/shared/slices/search';
import type { BrowseTypeEntry } from '@/utils/search/typeClass';

import { CARD_TYPE, TYPES, type CardType } from './constants';
import { NoneSaved } from './NoneSaved';
import { styles } from './savedListStyles';
import { SavedSearchCard } from './SavedSearchCard';
import { SavedSearchSmallCard } from './SavedSearchSmallCard';
import { useRunSavedSearch } from './useRunSavedSearch';

interface Props {
  typeOfList?: CardType;
  savedSearches: readonly SavedSearchRecord[];
  distanceUnit: string;
  /** Gets the row where a search has no id. */
  deleteSavedSearch?: (idOrRow: string | number) => void;
  /** Makes a search state the current search. */
  executeSavedSearch: (search: SearchSliceState) => void;
  typesMap: readonly BrowseTypeEntry[];
  onCloseModal?: () => void;
}

/** The saved searches; the one that is pressed is run. */
export const SavedSearchesList = ({
  typeOfList = CARD_TYPE.LARGE,
  savedSearches,
  distanceUnit,
  deleteSavedSearch,
  executeSavedSearch,
  typesMap,
  onCloseModal,
}: Props) => {
  const executeSearch = useRunSavedSearch({ typesMap, executeSavedSearch, onCloseModal });
  return (
    <List
      testID="saved_searches_view"
      data={savedSearches}
      keyExtractor={({ type }, index) => `${type}_${index}`}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.contentContainer}
      ListEmptyComponent={<NoneSaved type={TYPES.SEARCH} />}
      renderItem={({ item, index }) => {
        const card = { search: item, idx: index, typesMap, distanceUnit, executeSearch };
        return typeOfList === CARD_TYPE.SMALL ? (
          <SavedSearchSmallCard {...card} />
        ) : (
          <SavedSearchCard {...card} deleteSearch={deleteSavedSearch} />
        );
      }}
    />
  );
};
