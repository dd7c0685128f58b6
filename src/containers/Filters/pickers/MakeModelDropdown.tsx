/*
 * Draws a filter field and the popup behind it, which lists either makes or models. Ticks live in
 * a local selection that is loaded from the value on opening and on closing, changed by the list's
 * toggles, and turned back into a string when the user applies it. Until then the parent hears
 * nothing, and the field goes on showing the applied value. The search text is separate state that
 * outlives the popup.
 */
import { useDeferredValue, useRef, useState, type ComponentRef } from 'react';
import { TouchableOpacity, type TextInput } from 'react-native';

import { icons } from '@/components/icons';
import { NO_OPTIONS } from '@/components/pickers/CheckList';
import { HeaderInputText } from '@/components/pickers/HeaderInputText';
import { PickerPopup } from '@/components/pickers/PickerPopup';
import type { MakeModelFacet } from '@/queries/facets';

import { EditMark } from './EditMark';
import { judgeOptions } from './judgeOptions';
import { MakeList } from './MakeList';
import {
  describeSelection,
  loadSelection,
  toggleMake,
  toggleModel,
  writeSelection,
} from './makeModelSelection';
import { ModelList } from './ModelList';
import { PickerField } from './PickerField';

/**
 * The flag isModel decides the shape of the options: plain names for makes, makes with their
 * models otherwise.
 */
type Props = {
  title: string;
  required?: boolean;
  /** Makes with their models, as the search holds them. */
  value?: string;
  loading?: boolean;
  placeholder?: string;
  /** The search box takes the keyboard when the popup opens. */
  autoFocus?: boolean;
  onSelect: (value: string) => void;
  onClear?: () => void;
} & (
  | { isModel?: false; options?: readonly string[] }
  | { isModel: true; options?: readonly MakeModelFacet[] }
);

/** Chooses makes, or models of the chosen makes. */
export const MakeModelDropdown = (props: Props) => {
  // The popup's list is chosen by props.isModel rather than by this local copy, so that the type
  // of props.options narrows with it.
  const {
    title,
    required,
    value = '',
    loading = false,
    placeholder = 'Any',
    autoFocus = true,
    onSelect,
    onClear,
    isModel = false,
    options = [],
  } = props;
  const [visible, setVisible] = useState(false);
  // The initializer runs on mount alone; later changes of the value arrive through the reload in
  // toggle.
  const [selection, setSelection] = useState(() => loadSelection(value));
  const [filter, setFilter] = useState('');
  const searchBox = useRef<ComponentRef<typeof TextInput>>(null);
  // Typing goes on while a long list is still being searched.
  const listFilter = useDeferredValue(filter);

  // Without models to offer, the whole field goes away, whereas a make field stays and says that
  // it has no options. This return has to come after the hooks, which must run in every render.
  if (isModel && options.length === 0 && !loading) return null;

  // Makes a handler that opens or closes the popup and reloads the ticks both times. On opening
  // this picks up a value that the parent changed meanwhile; on "Cancel" it drops ticks that were
  // not applied.
  const toggle = (isOpen: boolean) => () => {
    setSelection(loadSelection(value));
    setVisible(isOpen);
  };
  const isMakeChosen = !isModel && value !== '';
  const { isEmpty, isClosed } = judgeOptions({
    options: props.options,
    value,
    loading,
    // Even a single make is worth choosing: boats of other makes may match later.
    fewest: 1,
  });
  // Empty where there is nothing to describe; the field then falls back to the placeholder or the
  // "no options" text.
  const text = describeSelection(value, isModel);

  // The order matters: loading hides the other marks, a chosen make offers clearing instead of
  // editing, and a closed field gets no mark.
  const action = () => {
    if (loading) return <EditMark loading loadingTestID={`${title}_loading`} />;
    if (isMakeChosen) {
      return (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`Clear ${title}`}
          hitSlop={15}
          onPress={onClear}
        >
          <icons.CloseButtonIcon size={12} />
        </TouchableOpacity>
      );
    }
    return !isClosed && <EditMark />;
  };

  return (
    <>
      <PickerField
        title={title}
        required={required}
        value={text || (isEmpty ? NO_OPTIONS : placeholder)}
        isEmpty={isEmpty}
        disabled={isClosed}
        onPress={toggle(true)}
        action={action()}
      />
      <PickerPopup
        visible={visible}
        title={title}
        onClear={() => {
          // Clearing empties the popup alone. The applied value stays until "Apply", and "Cancel"
          // brings the ticks back but not the search text.
          setFilter('');
          setSelection(new Map());
        }}
        onCancel={toggle(false)}
        onApply={() => {
          onSelect(writeSelection(selection));
          // This reload still reads the value of the current render, not the string just sent; the
          // reload on the next opening picks up the new one.
          toggle(false)();
        }}
        onShow={() => {
          // Focus waits for onShow because the search box may not be mounted yet when the field is
          // pressed.
          if (autoFocus) searchBox.current?.focus();
        }}
      >
        <HeaderInputText
          ref={searchBox}
          filter={filter}
          changeFilter={setFilter}
          placeHolder={isModel ? 'Search Models' : 'Search Makes'}
        />
        {props.isModel ? (
          <ModelList
            makes={props.options ?? []}
            value={value}
            filter={listFilter}
            selected={selection}
            onToggle={(make, model) => setSelection(toggleModel(selection, make, model))}
          />
        ) : (
          <MakeList
            makes={props.options ?? []}
            filter={listFilter}
            selected={selection}
            onToggle={(make) => setSelection(toggleMake(selection, make))}
          />
        )}
      </PickerPopup>
    </>
  );
};
