/*
 * Shows a filter's value in a field and edits a draft of it in a popup. Ticking changes only the
 * draft; Apply sends it to the parent through onSelect, Cancel restores the applied value, and
 * going back keeps the draft. Several options travel as one string joined by commas, so in that
 * mode no option may contain a comma itself.
 */
import { useCallback, useState } from 'react';

import { CheckList, NO_OPTIONS } from '@/components/pickers/CheckList';
import { PickerPopup } from '@/components/pickers/PickerPopup';
import { snakeCase } from '@/lib/snakeCase';

import { EditMark } from './EditMark';
import { judgeOptions } from './judgeOptions';
import { PickerField } from './PickerField';

interface Props {
  title?: string;
  popupTitle?: string;
  /** The chosen option, or several joined by commas. */
  value?: string;
  options?: readonly string[];
  onSelect: (value: string) => void;
  placeholder?: string;
  singleSelect?: boolean;
  loading?: boolean;
}

/**
 * Splitting an empty string would give one empty entry instead of none, hence the check.
 */
const listOf = (value: string) => (value === '' ? [] : value.split(','));

/**
 * Takes the option out if it was there, or else adds it at the end. From 'a,b', toggling 'a'
 * leaves one entry and gives 'b', while toggling 'c' removes nothing and gives 'a,b,c'.
 */
const toggled = (value: string, option: string): string => {
  const chosen = listOf(value);
  const others = chosen.filter((other) => other !== option);
  return (others.length < chosen.length ? others : [...chosen, option]).join();
};

/** A filter whose value is one option of a list, or several. */
export const FilterSelectOption = ({
  title = '',
  popupTitle = title,
  value = '',
  options,
  onSelect,
  placeholder = 'Any',
  singleSelect = true,
  loading = false,
}: Props) => {
  const [visible, setVisible] = useState(false);
  const [applied, setApplied] = useState(value);
  const [chosen, setChosen] = useState(value);
  // When the parent changes the value, for instance on a reset, the draft follows during this same
  // render. Storing the value as applied makes the condition false next time, which keeps the
  // render from looping.
  if (applied !== value) {
    setApplied(value);
    setChosen(value);
  }

  const { isEmpty, isClosed } = judgeOptions({ options, value, loading });
  // A single choice is not split, so it is compared with the options as a whole.
  const ticked = singleSelect ? [chosen] : listOf(chosen);
  // Working from the current draft lets quick presses build on each other and keeps the function
  // the same between renders. With singleSelect, pressing the chosen option again leaves it
  // chosen; only clearing empties it.
  const toggle = useCallback(
    (option: string) => setChosen((current) => (singleSelect ? option : toggled(current, option))),
    [singleSelect],
  );
  const hide = () => setVisible(false);

  return (
    <>
      <PickerField
        title={title}
        value={value.replaceAll(',', ', ') || (isEmpty ? NO_OPTIONS : placeholder)}
        valueTestID={`${title}_value`}
        isEmpty={isEmpty}
        disabled={isClosed}
        onPress={() => setVisible(true)}
        action={
          (loading || !isClosed) && (
            <EditMark loading={loading} loadingTestID={`${title}_loading`} />
          )
        }
      />
      <PickerPopup
        visible={visible}
        title={popupTitle}
        clearTestID={`${snakeCase(title)}_clear_button`}
        onClear={() => setChosen('')}
        // What was ticked is still there at the next opening.
        onBack={hide}
        onCancel={() => {
          setChosen(value);
          hide();
        }}
        onApply={() => {
          // After a clear this sends an empty string, which stands for no choice.
          onSelect(chosen);
          hide();
        }}
      >
        <CheckList
          options={options ?? []}
          isChosen={(option) => ticked.includes(option)}
          onToggle={toggle}
        />
      </PickerPopup>
    </>
  );
};
