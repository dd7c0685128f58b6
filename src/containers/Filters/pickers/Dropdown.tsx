/*
 * Shows the chosen option, or a hint, in a field that opens a popup with the list. The choice
 * belongs to the parent: the popup reports to onSelect, and the new value comes back as a prop.
 * The only state here is whether the popup is visible.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

import { icons } from '@/shared/components/icons';
import { Text } from '@/shared/components/texts/Text';
import { snakeCase } from '@/shared/lib/snakeCase';
import { legacyColors } from '@/theme';

import { DropdownPopup, type OptionDictionary } from './DropdownPopup';
import { DropDownTitle } from './DropDownTitle';

interface Props {
  title?: string;
  options: readonly string[];
  value: string;
  onSelect: (option: string) => void;
  placeholder?: string;
  autoFocus?: boolean;
  /**
   * Adds a star after the title and so shows only when there is one; the field itself does not
   * enforce a choice.
   */
  required?: boolean;
  /** Options stay in the given order. */
  dontSort?: boolean;
  /**
   * Texts to show in place of the raw options; an option without an entry is shown as it is.
   */
  dictionary?: OptionDictionary;
  style?: StyleProp<ViewStyle>;
}

/** A titled field that takes one option of a list. */
export const Dropdown = ({
  title = '',
  options,
  value,
  onSelect,
  placeholder = '',
  autoFocus,
  required = false,
  dontSort = false,
  dictionary,
  style,
}: Props) => {
  const [visible, setVisible] = useState(false);
  // Sorts a copy, since sort works in place and would reorder the caller's array. The order is by
  // character code of the raw options, not of their dictionary texts: '10' comes before '9', and
  // capitals before small letters.
  const listed = useMemo(() => (dontSort ? options : [...options].sort()), [options, dontSort]);
  // An empty list takes precedence over the placeholder. With options, no placeholder and the
  // title 'State', the field reads "Select State".
  const nothingChosen =
    options.length === 0 ? 'No Options Available' : placeholder || `Select ${title}`;

  return (
    <>
      <TouchableOpacity
        testID={`${snakeCase(title)}_button`}
        accessibilityRole="button"
        accessibilityLabel={`${title || 'No Title'} Button`}
        activeOpacity={0.6}
        onPress={() => setVisible(true)}
        style={style}
      >
        {!!title && (
          <DropDownTitle>
            {title.toUpperCase()}
            {required && <Text style={styles.required}>*</Text>}
          </DropDownTitle>
        )}
        <View style={styles.content}>
          <Text style={styles.value}>{value ? (dictionary?.[value] ?? value) : nothingChosen}</Text>
          <icons.DownArrowIcon size={20} />
        </View>
      </TouchableOpacity>
      <DropdownPopup
        options={listed}
        dictionary={dictionary}
        visible={visible}
        autoFocus={autoFocus}
        setValue={onSelect}
        hide={() => setVisible(false)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  required: { color: legacyColors.error },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: legacyColors.accent,
  },
  value: {
    flexShrink: 1,
    fontSize: 16,
    color: legacyColors.font.placeHolder,
  },
});
