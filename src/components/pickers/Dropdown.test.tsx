/*
 * Tests `Dropdown` through what the user sees: search, sorting, selection, closing and the text of
 * an empty field. `Country` holds the value as a real owner would, while the table of cases
 * renders the field directly with a fixed empty value.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { useState } from 'react';

import { Dropdown } from './Dropdown';

const COUNTRIES = { US: 'United States', DE: 'Germany', GB: 'United Kingdom', CA: 'Canada' };
/**
 * Shared by the whole file; only the first test checks its calls.
 */
const onSelect = jest.fn();

const Country = () => {
  const [value, setValue] = useState('');
  return (
    <Dropdown
      title="Country"
      options={Object.keys(COUNTRIES)}
      dictionary={COUNTRIES}
      value={value}
      onSelect={(option) => {
        onSelect(option);
        setValue(option);
      }}
    />
  );
};

/**
 * Goes with the title "Country", which every case here uses.
 */
const open = () => fireEvent.press(screen.getByTestId('country_button'));
/**
 * Gives the shown texts in order, or an empty list when the dropdown is closed. `getByText` throws
 * unless a row has exactly one matching text.
 */
const rows = () =>
  screen.queryAllByTestId(/^item-/).map((row) => within(row).getByText(/./).props.children);
const type = (text: string) =>
  fireEvent.changeText(screen.getByTestId('dropdown_search_input'), text);

test('what is typed finds options by how their shown texts begin, and stays for the next time', async () => {
  await render(<Country />);
  expect(screen.getByText('Select Country')).toBeOnTheScreen();
  await open();
  expect(rows()).toEqual(['Canada', 'Germany', 'United Kingdom', 'United States']);
  // "King" is inside "United Kingdom" but does not begin it, so nothing is found.
  await type('King');
  expect(rows()).toEqual([]);
  await type('UNI');
  // "UNI" leaves United Kingdom and United States, so index 1 is the latter, and its code US is
  // what `onSelect` receives.
  await fireEvent.press(screen.getByTestId('item-1'));
  expect(onSelect.mock.calls).toEqual([['US']]);
  expect(rows()).toEqual([]);
  expect(screen.getByText('United States')).toBeOnTheScreen();

  await open();
  // The search text outlived the closing, so the list opens already filtered.
  expect(rows()).toEqual(['United Kingdom', 'United States']);
  await fireEvent.press(screen.getByLabelText('Close'));
  expect(rows()).toEqual([]);
  expect(onSelect).toHaveBeenCalledTimes(1);
});

// Columns: name, props, text shown before opening, rows after opening. Without a dictionary the
// options themselves are shown.
test.each([
  ['without options', { options: [] }, 'No Options Available', []],
  ['with a placeholder', { options: ['b', 'a'], placeholder: 'Any' }, 'Any', ['a', 'b']],
  ['in the given order', { options: ['b', 'a'], dontSort: true }, 'Select Country', ['b', 'a']],
])('a field %s', async (_, props, text, listed) => {
  await render(<Dropdown title="Country" value="" onSelect={onSelect} {...props} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
  await open();
  expect(rows()).toEqual(listed);
});
