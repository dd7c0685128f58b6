/*
 * Shows boat classes in sections by type and lets the user tick single classes or a whole type.
 * The options and the applied value go into useTypeClassSelection, which keeps the ticks and the
 * search text; the rows ask it what is ticked and report presses to it. Saving turns the ticks
 * into a string for onSelect and then hides the popup, while "Cancel" restores them first.
 */
import { useDeferredValue } from 'react';
import { FlatList } from 'react-native';

import { Expansion } from '@/components/layout/Expansion';
import { NoRows } from '@/components/pickers/CheckList';
import { HeaderInputText } from '@/components/pickers/HeaderInputText';
import { ItemRow } from '@/components/pickers/ItemRow';
import { PickerPopup } from '@/components/pickers/PickerPopup';
import type { TypeClassOption, TypeClassSection } from '@/utils/search/typeClass';

import { useTypeAhead } from './useTypeAhead';
import { useTypeClassSelection } from './useTypeClassSelection';

const ROWS_AT_ONCE = 20;

interface Props {
  title?: string;
  visible: boolean;
  hide: () => void;
  options: readonly TypeClassSection[];
  value?: string;
  /** The search field that the choice is written to. */
  searchOption: 'multiFacetedBoatTypeClass';
  onSelect: (searchOption: 'multiFacetedBoatTypeClass', value: string) => void;
}

/** Boat classes by type: single ones, or a type as a whole. */
export const SectionChecklist = ({
  title = '',
  visible,
  hide,
  options,
  value = '',
  searchOption,
  onSelect,
}: Props) => {
  const choice = useTypeClassSelection(options, value);
  // Spaces around the text do not count for the search, though the box still shows them. The
  // deferred value lets typing go ahead of a slow list.
  const filter = useDeferredValue(choice.searchText.trim());
  const { typeAheadSearch } = useTypeAhead<TypeClassOption>();

  // A section without a match disappears with its heading. The full group travels along with the
  // matches because the questions about the whole type are asked of the group, not of the classes
  // that the search left over.
  const sections = options
    .map((group) => ({
      group,
      classes: typeAheadSearch({
        typeAheadString: filter,
        searchableArray: group.data,
        searchFieldName: 'name',
      }),
    }))
    .filter(({ classes }) => classes.length > 0);

  // Serves both "Apply" and the back key, so leaving with the back key keeps the ticks. "Cancel"
  // is the way to drop them.
  const saveAndExit = () => {
    onSelect(searchOption, choice.save());
    hide();
  };

  return (
    <PickerPopup
      visible={visible && options.length > 0}
      title={title}
      onClear={choice.clear}
      onCancel={() => {
        // Hiding alone would not undo anything: the component stays mounted while the popup is
        // closed, and the ticks with it.
        choice.restore();
        hide();
      }}
      onApply={saveAndExit}
      onBack={saveAndExit}
    >
      <HeaderInputText filter={choice.searchText} changeFilter={choice.changeSearchText} />
      <FlatList
        data={sections}
        keyExtractor={({ group }) => String(group.section)}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={<NoRows />}
        renderItem={({ item: { group, classes } }) => {
          const { heading = '', section = '' } = group;
          // Under a ticked whole type, its classes appear ticked and disabled. To pick single
          // classes, the user has to untick the "All" row first.
          const isWhole = choice.isWhole(group);
          return (
            <Expansion title={heading}>
              {choice.hasAllRow(group) && (
                <ItemRow
                  item={group}
                  label={`All ${heading}`}
                  enabled={isWhole}
                  toggleCheckbox={choice.toggleAllItems}
                />
              )}
              <FlatList
                data={classes}
                initialNumToRender={ROWS_AT_ONCE}
                keyExtractor={(option) => option.value}
                keyboardShouldPersistTaps="handled"
                renderItem={({ item }) => (
                  <ItemRow
                    item={item.value}
                    label={item.name}
                    enabled={isWhole || choice.isChosen(section, item.value)}
                    disabled={isWhole}
                    toggleCheckbox={(slug) => choice.toggleItem(section, slug)}
                  />
                )}
              />
            </Expansion>
          );
        }}
      />
    </PickerPopup>
  );
};
