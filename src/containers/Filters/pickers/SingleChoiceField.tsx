/*
 * Shows a single chosen option in a field and opens a searchable list to change it. The options
 * are sorted for the list, and a pick goes straight to onSelect without an apply step. The chosen
 * value is not kept here: it returns from the parent through the value prop.
 */
import { useMemo, useState } from 'react';
import type { ViewProps } from 'react-native';

import { NO_OPTIONS } from '@/components/pickers/CheckList';
import { DropdownPopup, type OptionDictionary } from '@/components/pickers/DropdownPopup';

import { EditMark } from './EditMark';
import { judgeOptions } from './judgeOptions';
import { PickerField } from './PickerField';

export interface SingleChoiceProps {
  title?: string;
  value?: string;
  options: readonly string[];
  onSelect: (option: string) => void;
  placeholder?: string;
  /** Shown in place of the value. */
  name?: string;
  /**
   * Maps options to the labels shown for them; a chosen value without an entry is shown as it is.
   */
  dictionary?: OptionDictionary;
  /** The options are integers and are sorted numerically. */
  sortInteger?: boolean;
  loading?: boolean;
  required?: boolean;
  style?: ViewProps['style'];
}

/**
 * Both branches sort a copy, so the caller's array keeps its order. As integers '10', '9', '100'
 * become '9', '10', '100', while the text sort would give '10', '100', '9'. The integer branch
 * also rewrites the strings: '08' comes back as '8', and that is what gets selected.
 */
const inOrder = (options: readonly string[], sortInteger: boolean): string[] =>
  sortInteger
    ? options
        .map((option) => Number.parseInt(option, 10))
        .sort((a, b) => a - b)
        .map(String)
    : [...options].sort();

/** A filter whose value is one option of a searchable list. */
export const SingleChoiceField = ({
  title,
  value = '',
  options,
  onSelect,
  placeholder = '',
  name = '',
  dictionary,
  sortInteger = false,
  loading = false,
  required,
  style,
}: SingleChoiceProps) => {
  const [visible, setVisible] = useState(false);
  const open = () => setVisible(true);
  // Sorted again when the array itself is replaced, not when its contents are changed in place.
  const listed = useMemo(() => inOrder(options, sortInteger), [options, sortInteger]);
  const isChosen = value !== '';
  const { isEmpty, isClosed } = judgeOptions({ options, value, loading });
  // A lone option that leaves nothing to choose is shown by itself, so ['New'] reads 'New'; an
  // empty array reads as no options.
  const nothingChosen = isEmpty ? (options[0] ?? NO_OPTIONS) : placeholder || 'Any';

  // For the shown text, name goes before the dictionary's label, and that before the raw value.
  // The opening handler sits on either the field or the mark, depending on whether a value is
  // chosen.
  return (
    <>
      <PickerField
        title={title}
        required={required}
        value={name || (isChosen ? (dictionary?.[value] ?? value) : nothingChosen)}
        isEmpty={isEmpty}
        disabled={isClosed}
        // Once a value is chosen, only "Edit" opens the picker.
        onPress={isChosen ? undefined : open}
        action={
          (loading || !isClosed) && (
            <EditMark loading={loading} onPress={isChosen ? open : undefined} />
          )
        }
        style={style}
      />
      <DropdownPopup
        options={listed}
        dictionary={dictionary}
        visible={visible}
        setValue={onSelect}
        hide={() => setVisible(false)}
      />
    </>
  );
};
