/*
 * Holds the state behind a popup in which several options can be ticked. Opening copies the stored
 * comma-joined value into a draft, ticks and clearing change only that draft, and applying joins
 * it and hands it to onSelect. Closing without applying leaves the stored value as it was.
 */
import { useCallback, useState } from 'react';

import { NO_OPTIONS } from '@/components/pickers/CheckList';
import { snakeCase } from '@/lib/snakeCase';

import { judgeOptions } from './judgeOptions';

export interface MultiSelectFilterProps {
  title: string;
  popupTitle?: string;
  /** The chosen options joined by commas. */
  value?: string;
  options?: readonly string[];
  onSelect: (value: string) => void;
  placeholder?: string;
  searchPlaceholder?: string;
  loading?: boolean;
}

/**
 * Splitting an empty string would give one empty entry, so a blank value is turned into an empty
 * list first. Since commas separate the entries, an option must not contain one.
 */
const parseValue = (value: string): string[] => (value.trim() ? value.split(',') : []);

const filterOptionsBySearch = (
  options: readonly string[],
  searchText: string,
): readonly string[] => {
  if (!searchText.trim()) return options;
  const wanted = searchText.toLowerCase();
  return options.filter((option) => option.toLowerCase().includes(wanted));
};

export const useMultiSelectFilter = ({
  title,
  popupTitle = title,
  value = '',
  options,
  onSelect,
  placeholder = 'Any',
  searchPlaceholder = 'Search',
  loading = false,
}: MultiSelectFilterProps) => {
  const [visible, setVisible] = useState(false);
  const [selection, setSelection] = useState<readonly string[]>([]);
  const [searchText, setSearchText] = useState('');

  // While the popup is open the draft counts; once closed, the stored value does, so dropped ticks
  // disappear from the display.
  const selectedValues = visible ? selection : parseValue(value);
  const { isEmpty, isClosed } = judgeOptions({ options, value, loading });

  const displayValue = () => {
    if (isEmpty) return NO_OPTIONS;
    // Stored values that the options lack are not counted: "A,B" over the options A and C reads "1
    // Selected". Without options there is nothing to compare with, so all of them count.
    const counted = selectedValues.filter((chosen) => !options?.length || options.includes(chosen));
    return counted.length > 0 ? `${counted.length} Selected` : placeholder;
  };

  const hide = () => {
    setSearchText('');
    setVisible(false);
  };

  return {
    visible,
    selectedValues,
    searchText,
    setSearchText,
    searchPlaceholder,
    popupTitle,
    snakeCasedTitle: snakeCase(title),
    filteredOptions: filterOptionsBySearch(options ?? [], searchText),
    displayValue: displayValue(),
    isEmpty,
    isClosed,
    hide,
    // Reloading the draft here discards ticks left over from a popup that was closed without
    // applying.
    handleOpen: () => {
      setSelection(parseValue(value));
      setVisible(true);
    },
    handleToggleCheckbox: useCallback(
      (option: string) =>
        setSelection((current) =>
          current.includes(option)
            ? current.filter((chosen) => chosen !== option)
            : [...current, option],
        ),
      [],
    ),
    handleOnClear: () => {
      setSelection([]);
      setSearchText('');
    },
    handleOnApply: () => {
      onSelect(selection.join());
      hide();
    },
  };
};
