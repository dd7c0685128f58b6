/*
 * Shows the saved searches in a sliding modal with a search field on top. Typing changes the
 * filter, each render narrows the searches by it, and the list below gets the result together with
 * the props it needs to draw and run them. The caller owns the visibility, so the close button,
 * the system's close request and the list all report through the same onClose.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, TouchableOpacity, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SearchField } from '@/containers/Filters/SearchField';
import { CARD_TYPE, SavedSearchesList } from '@/containers/SavedSearches';
import type { SavedSearchRecord } from '@/queries/savedSearches';
import { icons } from '@/shared/components/icons';
import { OptimisedModal } from '@/shared/components/OptimisedModal';
import type { SearchSliceState } from '@/shared/slices/search';
import { legacyColors } from '@/theme';
import type { BrowseTypeEntry } from '@/utils/search/typeClass';

interface Props {
  isVisible: boolean;
  /**
   * This, distanceUnit and executeSavedSearch are not used here but go on to the list.
   */
  typesMap: readonly BrowseTypeEntry[];
  savedSearches: readonly SavedSearchRecord[];
  distanceUnit: string;
  onClose: () => void;
  executeSavedSearch: (search: SearchSliceState) => void;
}

/** All saved searches, which a typed name narrows down. */
export const SavedSearchesModal = ({ isVisible, savedSearches, onClose, ...list }: Props) => {
  // Hiding the modal does not by itself unmount this component, so the text is kept for the next
  // opening.
  const [filter, setFilter] = useState('');
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  // The modal draws beneath translucent system bars, so the page pads itself by these insets to
  // keep the header and the list clear of them.
  const { top, bottom } = useSafeAreaInsets();
  // 'Bay' becomes 'bay' and matches 'Tampa Bay'; a search without a name passes only while the
  // filter is empty.
  const wanted = filter.toLowerCase();

  return (
    <OptimisedModal
      testID="saved_search_modal"
      visible={isVisible}
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait']}
      // The keyboard only comes up for a window that is shown.
      onShow={() => field.current?.focus()}
      onRequestClose={onClose}
    >
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.header}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Close"
            activeOpacity={0.5}
            onPress={onClose}
            style={styles.close}
          >
            <icons.CloseButtonIcon size={18} color={legacyColors.grey} />
          </TouchableOpacity>
          <SearchField
            ref={field}
            testID="dropdown_search_input"
            accessibilityLabel="Type to Search Input"
            placeholder="Type to Search"
            value={filter}
            onChangeText={setFilter}
            autoCorrect={false}
            returnKeyType="done"
            style={styles.field}
          />
        </View>
        <SavedSearchesList
          {...list}
          typeOfList={CARD_TYPE.SMALL}
          savedSearches={savedSearches.filter(
            ({ name }) => wanted === '' || name?.toLowerCase().includes(wanted),
          )}
          onCloseModal={onClose}
        />
      </View>
    </OptimisedModal>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: legacyColors.main },
  header: { flexDirection: 'row', alignItems: 'center', backgroundColor: legacyColors.card },
  close: { width: 60, height: 70, alignItems: 'center', justifyContent: 'center' },
  field: { flex: 1, height: 44, marginRight: 16 },
});
