/*
 * Shows how many searches the user has saved and opens them in a popup. The section first settles
 * what the query gives: a skeleton while loading, a failure with a retry, nothing for an empty
 * list, or a drop-down field. The drop-down holds the open state and the popup holds the typed
 * filter, while both the section and the drop-down read the searches through the same hook.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { SkeletonLoader } from '@/components';
import { DropdownField } from '@/components/pickers/DropdownField';
import { SearchablePopup } from '@/components/pickers/SearchablePopup';
import { CARD_TYPE, SavedSearchesList } from '@/containers/SavedSearches/SavedSearchesList';
import { useSavedSearches, type SavedSearchRecord } from '@/queries/savedSearches';

import { HomeSection } from './HomeSection';
import { SectionFailure } from './SectionFailure';

const TITLE = 'Recently Saved Search';

interface SavedSearchesModalProps {
  isVisible: boolean;
  savedSearches: readonly SavedSearchRecord[];
  onClose: () => void;
}

/** All saved searches, which a typed name narrows down. */
const SavedSearchesModal = ({ isVisible, savedSearches, onClose }: SavedSearchesModalProps) => {
  // Lives as long as this component is mounted, which it is while the popup is hidden too, so a
  // typed filter is still there at the next opening.
  const [filter, setFilter] = useState('');
  // Both sides are lowercased, so 'LAKE' finds 'Great Lakes'. A search without a name shows only
  // while the filter is empty.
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
        typeOfList={CARD_TYPE.SMALL}
        savedSearches={savedSearches.filter(
          ({ name }) => wanted === '' || name?.toLowerCase().includes(wanted),
        )}
        onCloseModal={onClose}
        isNarrowed={wanted !== ''}
      />
    </SearchablePopup>
  );
};

/** Opens the list of saved searches; the one that is chosen there is run. */
const SavedSearchesDropDown = () => {
  const { data: savedSearches = [] } = useSavedSearches();
  const [isVisible, setIsVisible] = useState(false);
  // Opens from the field and closes from the popup.
  const toggle = () => setIsVisible(!isVisible);

  return (
    <>
      <DropdownField
        title="Saved Search"
        value="Saved Search"
        onPress={toggle}
        style={styles.field}
      />
      <SavedSearchesModal isVisible={isVisible} savedSearches={savedSearches} onClose={toggle} />
    </>
  );
};

export const SavedSearchSection = () => {
  const { data, isLoading, isError, refetch } = useSavedSearches();
  const count = data?.length ?? 0;
  if (isLoading) {
    return (
      <HomeSection title={TITLE}>
        <SkeletonLoader height={58} style={styles.placeholder} />
      </HomeSection>
    );
  }
  // A failed refresh keeps the searches that are already there.
  if (isError && !data) {
    return (
      <HomeSection title={TITLE}>
        <SectionFailure what="Your saved searches" retry={refetch} />
      </HomeSection>
    );
  }
  if (count === 0) return null;
  return (
    <HomeSection testID="recently_saved_search" title={`${TITLE} (${count})`}>
      <SavedSearchesDropDown />
    </HomeSection>
  );
};

const styles = StyleSheet.create({
  placeholder: { marginBottom: 16 },
  field: { alignSelf: 'stretch', marginHorizontal: 12, marginBottom: 16 },
});
