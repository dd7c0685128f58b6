/*
 * Joins a filter field with the popup in which any number of options can be ticked. One call of
 * useMultiSelectFilter supplies both: the field takes the display text and the opening handler,
 * the popup the ticks, the filtered options and the remaining handlers.
 */
import { CheckList } from '@/components/pickers/CheckList';
import { HeaderInputText } from '@/components/pickers/HeaderInputText';
import { PickerPopup } from '@/components/pickers/PickerPopup';

import { EditMark } from './EditMark';
import { PickerField } from './PickerField';
import { useMultiSelectFilter, type MultiSelectFilterProps } from './useMultiSelectFilter';

/**
 * Taken from the hook's result, so a renamed or retyped member shows up as a type error here.
 */
type Props = ReturnType<typeof useMultiSelectFilter>;

/**
 * Keeps no state of its own. No separate back handler is passed, unlike in SectionChecklist, which
 * applies the ticks on the back key. The testIDs grow from the title: 'Hull Type' gives
 * hull_type_modal and hull_type_clear_button.
 */
const MultiSelectFilterModal = ({
  visible,
  popupTitle,
  snakeCasedTitle,
  selectedValues,
  filteredOptions,
  searchText,
  setSearchText,
  searchPlaceholder,
  hide,
  handleToggleCheckbox,
  handleOnApply,
  handleOnClear,
}: Props) => (
  <PickerPopup
    visible={visible}
    title={popupTitle}
    testID={`${snakeCasedTitle}_modal`}
    clearTestID={`${snakeCasedTitle}_clear_button`}
    onClear={handleOnClear}
    onCancel={hide}
    onApply={handleOnApply}
  >
    <HeaderInputText
      testID={`${snakeCasedTitle}_search_input`}
      filter={searchText}
      changeFilter={setSearchText}
      placeHolder={searchPlaceholder}
    />
    <CheckList
      testID={`${snakeCasedTitle}_filter_list`}
      options={filteredOptions}
      isChosen={(option) => selectedValues.includes(option)}
      onToggle={handleToggleCheckbox}
    />
  </PickerPopup>
);

/** A filter that takes any number of a searchable list's options. */
export const MultiSelectFilter = (props: MultiSelectFilterProps) => {
  // Must stay a single call: a second one would hold its own ticks, and the field would then open
  // a popup other than the one drawn.
  const filter = useMultiSelectFilter(props);
  const { title, loading = false } = props;
  const { snakeCasedTitle, displayValue, isEmpty, isClosed, handleOpen } = filter;
  // While loading, the mark appears even on a closed field, to show progress; a closed field that
  // is not loading has none.
  return (
    <>
      <PickerField
        title={title}
        value={displayValue}
        valueTestID={`${snakeCasedTitle}_value`}
        isEmpty={isEmpty}
        disabled={isClosed}
        onPress={handleOpen}
        action={
          (loading || !isClosed) && (
            <EditMark loading={loading} loadingTestID={`${snakeCasedTitle}_loading`} />
          )
        }
      />
      <MultiSelectFilterModal {...filter} />
    </>
  );
};
