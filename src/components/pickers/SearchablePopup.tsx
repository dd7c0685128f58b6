/*
 * Puts a close button and a search box above the list it is given, in a full-screen modal. It does
 * no filtering: text goes up through `onChangeFilter`, and the parent passes back both the new
 * `filter` and the narrowed children. The close button and the system's back request both end in
 * `onClose`, after which the parent has to lower `visible`.
 */
import { useRef, type ComponentRef, type ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { icons } from '@/components/icons';
import { SearchField } from '@/components/inputs/SearchField';
import { OptimisedModal } from '@/components/sheets/OptimisedModal';
import { legacyColors } from '@/theme';

interface Props {
  visible: boolean;
  /**
   * Shown as given, so a parent that lower-cases it, as `DropdownPopup` does, also turns the
   * visible text to lower case.
   */
  filter: string;
  onChangeFilter: (text: string) => void;
  onClose: () => void;
  /** The search box takes the keyboard. */
  autoFocus?: boolean;
  testID?: string;
  /** The list. */
  children: ReactNode;
}

/** A full-screen list that what is typed above it narrows down. */
export const SearchablePopup = ({
  visible,
  filter,
  onChangeFilter,
  onClose,
  autoFocus = true,
  testID,
  children,
}: Props) => {
  const searchBox = useRef<ComponentRef<typeof TextInput>>(null);
  const { top, bottom } = useSafeAreaInsets();

  return (
    <OptimisedModal
      testID={testID}
      visible={visible}
      animationType="slide"
      onShow={() => {
        // Focus waits for `onShow`, because a box in a modal that is not yet on screen may fail to
        // bring up the keyboard. An `autoFocus` passed on as undefined counts as true.
        if (autoFocus) searchBox.current?.focus();
      }}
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
            ref={searchBox}
            testID="dropdown_search_input"
            placeholder="Type to Search"
            value={filter}
            onChangeText={onChangeFilter}
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="done"
            style={styles.search}
          />
        </View>
        {children}
      </View>
    </OptimisedModal>
  );
};

/**
 * The close button is much larger than its icon to give a wide press area. Its height of 70 also
 * sets that of the header, in which the 44-high search box is centred.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: legacyColors.main },
  header: { flexDirection: 'row', alignItems: 'center', backgroundColor: legacyColors.card },
  close: { width: 60, height: 70, alignItems: 'center', justifyContent: 'center' },
  search: { flex: 1, height: 44, marginRight: 16 },
});
