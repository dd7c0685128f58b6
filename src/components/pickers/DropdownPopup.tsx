/*
 * Shows options in a searchable full-screen list and reports the one pressed. What is typed comes
 * up from the search box into `filter`, which keeps the rows whose shown label begins with it. A
 * press hands the raw option to `setValue` and then closes the list through `hide`.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

import { List } from '@/components/layout/List';
import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

import { NoRows } from './CheckList';
import { SearchablePopup } from './SearchablePopup';

/** What is shown in place of the options themselves. */
export type OptionDictionary = Readonly<Record<string, string>>;

interface Props {
  /**
   * Each option doubles as the key of its row, so they must be distinct.
   */
  options: readonly string[];
  /**
   * Affects only what is shown and searched; `setValue` still receives the raw option.
   */
  dictionary?: OptionDictionary;
  visible: boolean;
  autoFocus?: boolean;
  setValue: (option: string) => void;
  hide: () => void;
}

/** A full-screen list of which one option is chosen. */
export const DropdownPopup = ({
  options,
  dictionary,
  visible,
  autoFocus,
  setValue,
  hide,
}: Props) => {
  // Held in lower case because it is compared with lower-cased labels: typing "Re" stores "re",
  // which keeps "Red" but not "Dark red".
  const [filter, setFilter] = useState('');
  // Falls back to the option itself, so a dictionary may cover just some of the options.
  const labelOf = (option: string) => dictionary?.[option] ?? option;

  return (
    <SearchablePopup
      visible={visible}
      filter={filter}
      onChangeFilter={(text) => setFilter(text.toLowerCase())}
      onClose={hide}
      autoFocus={autoFocus}
    >
      <List
        data={options.filter((option) => labelOf(option).toLowerCase().startsWith(filter))}
        keyExtractor={(option) => option}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<NoRows />}
        renderItem={({ item, index }) => (
          <TouchableOpacity
            testID={`item-${index}`}
            accessibilityRole="button"
            onPress={() => {
              setValue(item);
              hide();
            }}
            style={styles.row}
          >
            <Text numberOfLines={2} style={styles.label}>
              {labelOf(item)}
            </Text>
          </TouchableOpacity>
        )}
      />
    </SearchablePopup>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 12, paddingVertical: 8 },
  label: { fontSize: 16, color: legacyColors.font.color },
});
