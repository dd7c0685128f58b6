/*
 * Lists makes with checkboxes and narrows them by the typed filter. The selection belongs to the
 * caller: a row reports its make through onToggle, and extraData redraws the rows once selected
 * changes.
 */
import { FlashList } from '@shopify/flash-list';
import { useMemo } from 'react';

import { cleanStringForSearch } from '@/utils/search/makeModel';

import { ItemRow } from '../PickerPopup';
import { useTypeAhead } from '../typeAhead';
import type { MakeModelSelection } from './makeModelSelection';

interface Props {
  makes: readonly string[];
  /** Makes stay in the given order. */
  dontSort: boolean;
  filter: string;
  /**
   * Holds cleaned names, so a make must go through cleanStringForSearch before it is looked up,
   * while onToggle receives it unchanged.
   */
  selected: MakeModelSelection;
  onToggle: (make: string) => void;
}

export const MakeList = ({ makes, dontSort, filter, selected, onToggle }: Props) => {
  // Sorts a copy, as sort works in place and would reorder the caller's array.
  const listed = useMemo(() => (dontSort ? makes : [...makes].sort()), [makes, dontSort]);
  const { typeAheadSearch } = useTypeAhead(listed);
  return (
    <FlashList
      data={makes.length > 0 ? typeAheadSearch({ typeAheadString: filter }) : makes}
      extraData={selected}
      keyExtractor={(make) => make}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      renderItem={({ item }) => (
        <ItemRow
          item={item}
          label={item}
          enabled={selected.has(cleanStringForSearch(item))}
          toggleCheckbox={onToggle}
        />
      )}
    />
  );
};
