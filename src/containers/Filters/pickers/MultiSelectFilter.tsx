import { EditMark } from './EditMark';
import { MultiSelectFilterModal } from './MultiSelectFilterModal';
import { PickerField } from './PickerField';
import { useMultiSelectFilter, type MultiSelectFilterProps } from './useMultiSelectFilter';

/** A filter that takes any number of a searchable list's options. */
export const MultiSelectFilter = (props: MultiSelectFilterProps) => {
  const filter = useMultiSelectFilter(props);
  const { title, loading = false } = props;
  const { snakeCasedTitle, displayValue, isEmpty, disabled, handleOpen } = filter;
  return (
    <>
      <PickerField
        title={title}
        value={displayValue}
        valueTestID={`${snakeCasedTitle}_value`}
        isEmpty={isEmpty && !loading}
        disabled={disabled}
        onPress={handleOpen}
        action={
          (loading || !isEmpty) && (
            <EditMark loading={loading} loadingTestID={`${snakeCasedTitle}_loading`} />
          )
        }
      />
      <MultiSelectFilterModal {...filter} />
    </>
  );
};
