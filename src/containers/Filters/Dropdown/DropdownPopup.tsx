/*
 * Shows a searchable list in a full-screen modal and reports the one option that is pressed. The
 * typed text narrows the options by the start of their label, and a press passes the option on and
 * hides the popup. Whether it is visible is up to the caller; only the search text is kept here.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { List } from '@/shared/components/List';
import { icons } from '@/shared/components/icons';
import { OptimisedModal } from '@/shared/components/OptimisedModal';
import { legacyColors } from '@/theme';

import { SearchField } from '../SearchField';

/** Display texts by option; every option has one. */
export type OptionDictionary = Readonly<Record<string, string>>;

interface Props {
  options: readonly string[];
  /**
   * Without a dictionary the options are shown as they are.
   */
  dictionary?: OptionDictionary;
  visible: boolean;
  autoFocus?: boolean;
  /**
   * Receives the option itself, not the label that was shown or searched.
   */
  setValue: (option: string) => void;
  /**
   * Called by the close button, by the system's request to close and after a choice. The caller
   * must then set visible to false.
   */
  hide: () => void;
}

/** A full-screen list of which one option is chosen. */
export const DropdownPopup = ({
  options,
  dictionary,
  visible,
  autoFocus = true,
  setValue,
  hide,
}: Props) => {
  // Kept in lower case, since it is compared with lower-case labels. With a dictionary of { us:
  // 'United States' }, typing "Uni" is stored as 'uni' and finds the option, while "us" does not,
  // because the label and not the option is searched. An empty text matches everything.
  const [filter, setFilter] = useState('');
  // The modal draws beneath the translucent system bars, so the page has to pad itself by these
  // insets.
  const { top, bottom } = useSafeAreaInsets();
  const labelOf = (option: string) => dictionary?.[option] ?? option;

  return (
    <OptimisedModal
      visible={visible}
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait']}
      onRequestClose={hide}
    >
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <View style={styles.header}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Close"
            activeOpacity={0.5}
            onPress={hide}
            style={styles.close}
          >
            <icons.CloseButtonIcon size={16} />
          </TouchableOpacity>
          <SearchField
            testID="dropdown_search_input"
            accessibilityLabel="Type to Search Input"
            placeholder="Type to Search"
            value={filter}
            onChangeText={(text) => setFilter(text.toLowerCase())}
            autoFocus={autoFocus}
            autoCorrect={false}
            returnKeyType="done"
            style={styles.search}
          />
        </View>
        <List
          data={options.filter((option) => labelOf(option).toLowerCase().startsWith(filter))}
          keyExtractor={(option) => option}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          renderItem={({ item, index }) => (
            <TouchableOpacity
              testID={`item-${index}`}
              accessible={false}
              accessibilityLabel={labelOf(item)}
              onPress={() => {
                // The choice is handed over before the popup is told to hide.
                setValue(item);
                hide();
              }}
              style={styles.row}
            >
              <Text
                accessibilityRole="button"
                accessibilityLabel={`${labelOf(item)} Button`}
                numberOfLines={2}
                style={styles.label}
              >
                {labelOf(item)}
              </Text>
            </TouchableOpacity>
          )}
        />
      </View>
    </OptimisedModal>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: legacyColors.main },
  header: { flexDirection: 'row', alignItems: 'center', backgroundColor: legacyColors.card },
  close: { width: 60, height: 70, alignItems: 'center', justifyContent: 'center' },
  search: { flex: 1, height: 44, marginRight: 16 },
  row: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 8 },
  label: { fontFamily: legacyColors.title.family, fontSize: 16, color: legacyColors.font.color },
});
