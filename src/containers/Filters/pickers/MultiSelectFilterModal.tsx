/*
 * Draws the popup of a multi-select filter from the state and handlers that useMultiSelectFilter
 * returns. It keeps no state, so the caller has to pass on the result of the same hook call that
 * opens it.
 */
import { CheckList } from './CheckList';
import { HeaderInputText } from './HeaderInputText';
import { PickerPopup } from './PickerPopup';
import type { useMultiSelectFilter } from './useMultiSelectFilter';

type Props = ReturnType<typeof useMultiSelectFilter>;

/**
 * Search text and ticks are independent: an option hidden by the search stays in selectedValues,
 * as the list merely asks whether an option it draws is included.
 */
export const MultiSelectFilterModal = ({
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
