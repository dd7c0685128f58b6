/*
 * Joins a pressable field to a full-screen list and holds only whether that list is open. The
 * chosen option lives with the caller: it comes in as `value`, is shown through the dictionary if
 * it has an entry there, and a new pick goes back out through `onSelect`.
 */
import { useMemo, useState } from 'react';
import type { ViewProps } from 'react-native';

import { NO_OPTIONS } from './CheckList';
import { DropdownField } from './DropdownField';
import { DropdownPopup, type OptionDictionary } from './DropdownPopup';

interface Props {
  title?: string;
  options: readonly string[];
  value: string;
  onSelect: (option: string) => void;
  placeholder?: string;
  /** The search box takes the keyboard when the list opens. */
  autoFocus?: boolean;
  required?: boolean;
  /** Options stay in the given order. */
  dontSort?: boolean;
  dictionary?: OptionDictionary;
  style?: ViewProps['style'];
}

/** A titled field that takes one option of a list. */
export const Dropdown = ({
  title = '',
  options,
  value,
  onSelect,
  placeholder = '',
  autoFocus,
  required,
  dontSort = false,
  dictionary,
  style,
}: Props) => {
  const [visible, setVisible] = useState(false);
  // Sorting works on a copy, because `sort` reorders in place and the array belongs to the caller.
  // The order follows the raw options, not their dictionary labels.
  const listed = useMemo(() => (dontSort ? options : [...options].sort()), [options, dontSort]);
  // An empty list wins over the placeholder. With options, no placeholder and the title "Colour",
  // the field reads "Select Colour".
  const nothingChosen = options.length === 0 ? NO_OPTIONS : placeholder || `Select ${title}`;

  return (
    <>
      <DropdownField
        title={title}
        required={required}
        value={value ? (dictionary?.[value] ?? value) : nothingChosen}
        onPress={() => setVisible(true)}
        style={style}
      />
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
