/*
 * Keeps the typed filter as its own state and hands the list just the records whose name contains
 * it. The props it does not use itself pass straight on to the list, and one close callback serves
 * both the popup and the list.
 */
import { useState } from 'react';

import { SearchablePopup } from '@/containers/Filters/pickers/SearchablePopup';
import { CARD_TYPE } from '@/containers/SavedSearches/constants';
import { SavedSearchesList } from '@/containers/SavedSearches/SavedSearchesList';
import type { SavedSearchRecord } from '@/queries/savedSearches';
import type { SearchSliceState } from '@/shared/slices/search';
import type { BrowseTypeEntry } from '@/utils/search/typeClass';

interface Props {
  isVisible: boolean;
  typesMap: readonly BrowseTypeEntry[];
  savedSearches: readonly SavedSearchRecord[];
  distanceUnit: string;
  onClose: () => void;
  executeSavedSearch: (search: SearchSliceState) => void;
}

/** All saved searches, which a typed name narrows down. */
export const SavedSearchesModal = ({ isVisible, savedSearches, onClose, ...list }: Props) => {
  const [filter, setFilter] = useState('');
  // Both sides are compared in lower case, so "BAY" finds "Bay boats". A search without a name
  // shows while the filter is empty and drops out as soon as something is typed.
  const wanted = filter.toLowerCase();

  return (
    <SearchablePopup
      testID="saved_search_modal"
      visible={isVisible}
      filter={filter}
      onChangeFilter={setFilter}
      onClose={onClose}
    >
      <SavedSearchesList
        {...list}
        typeOfList={CARD_TYPE.SMALL}
        savedSearches={savedSearches.filter(
          ({ name }) => wanted === '' || name?.toLowerCase().includes(wanted),
        )}
        onCloseModal={onClose}
      />
    </SearchablePopup>
  );
};
