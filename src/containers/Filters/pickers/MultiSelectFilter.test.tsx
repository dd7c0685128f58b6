/*
 * Puts two multi-select pickers through the same steps, in a field that keeps the applied value as
 * a parent would. They agree on the order of the written values, on "Cancel", on clearing and on
 * staying closed without a real choice. They differ in the text that the field shows and in what
 * the back key does to ticks.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { AppState } from '../../../../jest/AppState';
import { FilterSelectOption } from './FilterSelectOption';
import { MultiSelectFilter } from './MultiSelectFilter';

const OPTIONS = ['Deep V', 'Flat Bottom', 'Other'];
const onSelect = jest.fn();

type Picker = typeof MultiSelectFilter | typeof FilterSelectOption;

/**
 * The applied text returns as the value, so reopening the picker starts from what was last
 * applied.
 */
const Field = ({ Picker, start }: { Picker: Picker; start: string }) => {
  const [value, setValue] = useState(start);
  return (
    <Picker
      title="Hull Type"
      singleSelect={false}
      options={OPTIONS}
      value={value}
      onSelect={(text) => {
        onSelect(text);
        setValue(text);
      }}
    />
  );
};

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
/**
 * React Native's Modal raises this event for the hardware back button on Android.
 */
const back = (testID: string) => fireEvent(screen.getByTestId(testID), 'requestClose');
const open = async (Picker: Picker, start = '') => {
  await render(<Field Picker={Picker} start={start} />, { wrapper: AppState });
  await press('hull_type_button');
};

beforeEach(() => onSelect.mockClear());

// Both write the same string, but one field shows a count and the other the names.
test.each([
  ['MultiSelectFilter', MultiSelectFilter, '3 Selected'],
  ['FilterSelectOption', FilterSelectOption, 'Other, Deep V, Flat Bottom'],
])('%s applies in the order of the ticks', async (_, Picker, text) => {
  // 'Other' comes last in the options yet first in the result, because it was chosen before the
  // rest.
  await open(Picker, 'Other');
  await press('deep_v');
  await press('flat_bottom');
  await press('cancel_filter_button');
  expect(onSelect).not.toHaveBeenCalled();

  await press('hull_type_button');
  // Had "Cancel" kept the ticks, the two presses below would remove them instead of setting them.
  expect(screen.getByTestId('deep_v')).not.toBeChecked();
  await press('deep_v');
  await press('flat_bottom');
  await press('apply_filter_button');
  expect(onSelect).toHaveBeenLastCalledWith('Other,Deep V,Flat Bottom');
  expect(screen.getByText(text)).toBeOnTheScreen();

  await press('hull_type_button');
  await press('hull_type_clear_button');
  // Clearing is a change inside the popup too, and reaches onSelect as an empty string once
  // applied.
  await press('apply_filter_button');
  expect(onSelect).toHaveBeenLastCalledWith('');
  expect(screen.getByText('Any')).toBeOnTheScreen();
});

test('the back key drops the ticks of the one and keeps those of the other', async () => {
  await open(MultiSelectFilter);
  await press('deep_v');
  await back('hull_type_modal');
  await press('hull_type_button');
  expect(screen.getByTestId('deep_v')).not.toBeChecked();
  // Both pickers use the same testID for their field, so the first has to go before the second is
  // rendered.
  await screen.unmount();

  await open(FilterSelectOption);
  await press('deep_v');
  await back('dropdown_modal');
  // The tick survives the back key without being applied: the field still shows 'Any'.
  expect(screen.getByText('Any')).toBeOnTheScreen();
  await press('hull_type_button');
  expect(screen.getByTestId('deep_v')).toBeChecked();
  expect(onSelect).not.toHaveBeenCalled();
});

test('a search finds parts of words; values no longer offered stay', async () => {
  // 'Tunnel' is not among the options, as with a saved search whose value is no longer offered.
  await open(MultiSelectFilter, 'Tunnel,Other');
  // 'BOT' matches the start of the second word of 'Flat Bottom', whatever its case.
  await fireEvent.changeText(screen.getByTestId('hull_type_search_input'), 'BOT');
  expect(screen.queryByTestId('deep_v')).toBeNull();
  await press('flat_bottom');
  await press('apply_filter_button');
  expect(onSelect).toHaveBeenCalledWith('Tunnel,Other,Flat Bottom');
  // Three values are written but two are counted, since 'Tunnel' cannot be seen or unticked in the
  // list.
  expect(screen.getByText('2 Selected')).toBeOnTheScreen();
});

test.each([MultiSelectFilter, FilterSelectOption])('without a choice nothing opens', async (P) => {
  const { rerender } = await render(<P title="Hull Type" loading onSelect={onSelect} />, {
    wrapper: AppState,
  });
  expect(screen.queryByText('No Options Available')).toBeNull();
  // A single option leaves nothing to choose, so it counts as no options at all.
  await rerender(<P title="Hull Type" options={['Other']} onSelect={onSelect} />);
  expect(screen.getByText('No Options Available')).toBeOnTheScreen();
  await press('hull_type_button');
  expect(screen.queryByTestId('apply_filter_button')).toBeNull();
});
