/*
 * Tests both faces of the dropdown: the checklist of boat types and classes, and the list with a
 * single choice. The checklist runs in a small parent that feeds the applied string back, so tests
 * can write a choice and then read it again. The single list gets its value by hand through
 * rerender.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { makeTypeAndClassOptions } from '@/utils/search/typeClass';

import { AppState } from '../../../../jest/AppState';
import { StatefulDropdown } from './StatefulDropdown';

/**
 * 'Jet Ski' has a value that starts with power but a heading of its own, so it must not be counted
 * as part of the whole power type.
 */
const OPTIONS = makeTypeAndClassOptions([
  { heading: 'Power Boats', name: 'Center Console', value: 'power-center' },
  { heading: 'Power Boats', name: 'Bowrider', value: 'power-bowrider' },
  { heading: 'PWCs', name: 'Jet Ski', value: 'power-pwc' },
  { heading: 'Sailboats', name: 'Cruiser', value: 'sail-cruiser' },
]);
const onSelect = jest.fn();

const Types = ({ start = '' }) => {
  const [value, setValue] = useState(start);
  return (
    <StatefulDropdown
      popUpType="typeAndClass"
      title="Category & Type"
      options={OPTIONS}
      value={value}
      onSelect={(field, text) => {
        onSelect(field, text);
        setValue(text);
      }}
    />
  );
};

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
/**
 * Also false when the row is not on the screen, so a false result does not prove that the row is
 * there and unticked.
 */
const isTicked = (testID: string) =>
  screen.queryByTestId(testID)?.props.accessibilityState.checked === true;
const open = async (start?: string) => {
  await render(<Types start={start} />, { wrapper: AppState });
  await reopen();
};
/**
 * The power section has to be opened again each time the popup appears, before its rows can be
 * pressed.
 */
const reopen = async () => {
  await press('category_type_button');
  await press('power_button');
};

beforeEach(() => onSelect.mockClear());

test('classes are written by type, and read back', async () => {
  await open();
  await press('center_console');
  await press('sail_button');
  await press('cruiser');
  expect(onSelect).not.toHaveBeenCalled();
  await press('apply_filter_button');
  // Comparing the complete list of calls also proves that there was just one.
  expect(onSelect.mock.calls).toEqual([
    ['multiFacetedBoatTypeClass', '["power",["power-center"]]|["sail",["sail-cruiser"]]'],
  ]);
  // The field names the types, not the classes chosen within them.
  expect(screen.getByText('Power Boats, Sailboats')).toBeOnTheScreen();
  await reopen();
  expect(isTicked('center_console')).toBe(true);
  expect(isTicked('bowrider')).toBe(false);
});

test('a whole type covers its classes, and the back key applies it', async () => {
  await open();
  await press('all_power');
  expect(isTicked('bowrider')).toBe(true);
  // The row is disabled under the whole type, so this press must not untick it.
  await press('bowrider');
  expect(isTicked('bowrider')).toBe(true);
  await fireEvent(screen.getByTestId('dropdown_modal'), 'requestClose');
  // A whole type is written with an extra "all" entry in front, followed by its classes.
  // 'Bowrider' comes first here although it is second in OPTIONS.
  expect(onSelect).toHaveBeenLastCalledWith(
    'multiFacetedBoatTypeClass',
    '["all",["all"]]|["power",["power-bowrider","power-center"]]',
  );
});

// The start value names the type without its classes. Unticking and ticking again ends at the same
// choice, and the original string is written instead of the longer form with "all".
test('ticks that nobody changed are written as they were', async () => {
  await open('["power"]');
  await press('all_power');
  await press('all_power');
  await press('apply_filter_button');
  expect(onSelect).toHaveBeenLastCalledWith('multiFacetedBoatTypeClass', '["power"]');
});

test('the last class ticks the whole type by itself, though not during a search', async () => {
  await open('["power",["power-center"]]');
  await fireEvent.changeText(screen.getByTestId('dropdown_search_input'), 'bow');
  expect(screen.queryByTestId('sail_button')).toBeNull();
  // With 'Center Console' already ticked, this completes the power type.
  await press('bowrider');
  expect(isTicked('all_power')).toBe(false);
  await fireEvent.changeText(screen.getByTestId('dropdown_search_input'), '');
  // Once the search is emptied, the complete set counts as the whole type without a press on its
  // "All" row.
  expect(isTicked('all_power')).toBe(true);
  await press('all_power');
  // Unticking the whole type takes its classes along; it does not return to the ticks from before.
  expect(isTicked('center_console')).toBe(false);
});

test('what was cleared or ticked is gone after "Cancel"', async () => {
  await open('["power"]');
  expect(isTicked('all_power')).toBe(true);
  await fireEvent.press(screen.getByText('Clear'));
  // Inside the popup the ticks are gone at once, though the applied value is still '["power"]'.
  expect(isTicked('center_console')).toBe(false);
  await press('cancel_filter_button');
  await reopen();
  expect(isTicked('center_console')).toBe(true);
  expect(onSelect).not.toHaveBeenCalled();
});

test('a single list in the order of its numbers, which "Edit" alone opens again', async () => {
  const age = { title: 'Age', options: ['10', '9', '100'], sortInteger: true, onSelect };
  const { rerender } = await render(<StatefulDropdown {...age} />, { wrapper: AppState });
  await press('age_button');
  expect(screen.getByTestId('item-0')).toHaveTextContent('9');
  // The index refers to the sorted list, where '100' stands last. The pick is reported at once,
  // with no apply button.
  await press('item-2');
  expect(onSelect.mock.calls).toEqual([['100']]);

  await rerender(<StatefulDropdown {...age} value="100" />);
  // With a value chosen, the field itself no longer reacts to a press.
  await press('age_button');
  expect(screen.queryByTestId('item-0')).toBeNull();
  await fireEvent.press(screen.getByText('Edit'));
  expect(screen.getByTestId('item-0')).toBeOnTheScreen();
});

// A lone option is shown as text. Options that are still loading must not be reported as missing,
// hence 'Any' in the last row.
test.each([
  ['one option', { options: ['New'] }, 'New'],
  ['no options', { options: [] }, 'No Options Available'],
  ['options on their way', { options: [], loading: true }, 'Any'],
])('a single list with %s does not open', async (_, props, text) => {
  await render(<StatefulDropdown title="Age" onSelect={onSelect} {...props} />, {
    wrapper: AppState,
  });
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText('Edit')).toBeNull();
  await press('age_button');
  expect(screen.queryByTestId('dropdown_search_input')).toBeNull();
});
