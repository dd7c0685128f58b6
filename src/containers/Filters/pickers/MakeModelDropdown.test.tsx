/*
 * Drives the make and model fields together as a filter form would: one string holds both choices,
 * and what either field writes comes back to both as their value. The tests press controls by
 * testID, then check the string last handed to onSelect and what the screen shows. Ticks reach
 * that string through the apply button, so a choice is made by opening, ticking and applying, in
 * that order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { AppState } from '../../../../jest/AppState';
import { MakeModelDropdown } from './MakeModelDropdown';

/**
 * The names carry a space, an ampersand and a hyphen because these are written differently: 'Sea
 * Ray' becomes sea-ray, 'Bay & Sea' becomes bay$sea and 'Blue-Water' becomes blue--water, which
 * keeps a hyphen of the name apart from one that stands for a space.
 */
const MODELS = [
  { value: 'Sea Ray', model: [{ value: 'SLX 260' }, { value: 'Sundancer 320' }] },
  { value: 'Bay & Sea', model: [] },
  { value: 'Blue-Water', model: [{ value: 'T-9' }] },
];
const MAKES = MODELS.map(({ value }) => value);
const onSelect = jest.fn();

/**
 * The model field exists just while the value is not empty, so clearing the make takes it off the
 * screen. Clearing goes past the mock, which therefore records applied choices alone.
 */
const Fields = ({ start = '', loading = false, makes = MAKES }) => {
  const [value, setValue] = useState(start);
  const field = {
    value,
    loading,
    onSelect: (text: string) => {
      onSelect(text);
      setValue(text);
    },
  };
  return (
    <>
      <MakeModelDropdown {...field} title="Make" options={makes} onClear={() => setValue('')} />
      {value !== '' && <MakeModelDropdown {...field} isModel title="Model" options={MODELS} />}
    </>
  );
};

const show = (props?: React.ComponentProps<typeof Fields>) =>
  render(<Fields {...props} />, { wrapper: AppState });
const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));
const search = (text: string) =>
  fireEvent.changeText(screen.getByTestId('dropdown_search_input'), text);

beforeEach(() => onSelect.mockClear());

test('makes are chosen, then models of these makes', async () => {
  await show();
  await press('make_button');
  await press('sea_ray');
  await press('blue_water');
  await press('apply_filter_button');
  expect(onSelect).toHaveBeenLastCalledWith('["sea-ray"]|["blue--water"]');

  await press('model_button');
  // 'Bay & Sea' is not among the applied makes, so it gets no section.
  expect(screen.queryByTestId('bay_sea_models_button')).toBeNull();
  await press('sea_ray_models_button');
  await search('sun');
  expect(screen.queryByTestId('slx_260')).toBeNull();
  await press('sundancer_320');
  await press('apply_filter_button');
  expect(onSelect).toHaveBeenLastCalledWith('["sea-ray",["sundancer-320"]]|["blue--water"]');
  expect(screen.getByText('Sundancer 320')).toBeOnTheScreen();

  await press('model_button');
  await press('sea_ray_models_button');
  await press('sundancer_320');
  await press('apply_filter_button');
  // Unticking the last model keeps its make in the value, now without a list of models.
  expect(onSelect).toHaveBeenLastCalledWith('["sea-ray"]|["blue--water"]');
});

test('names from a link count as their slugs', async () => {
  await show({ start: '["Sea Ray",["SLX 260"]]' });
  await press('model_button');
  await press('sea_ray_models_button');
  // The start value holds display names, so this row is ticked only if they are turned into slugs
  // before the comparison.
  expect(screen.getByTestId('slx_260')).toBeChecked();
});

test('a chosen make can be changed or cleared', async () => {
  await show({ start: '["bay$sea"]' });
  expect(screen.getByText('Bay & Sea')).toBeOnTheScreen();
  await press('make_button');
  expect(screen.getByTestId('bay_sea')).toBeChecked();
  await press('cancel_filter_button');
  await fireEvent.press(screen.getByLabelText('Clear Make'));
  expect(screen.queryByTestId('model_button')).toBeNull();
  await press('make_button');
  expect(screen.getByTestId('dropdown_modal')).toBeOnTheScreen();
});

test('"Cancel" drops the ticks and keeps the search text', async () => {
  await show();
  await press('make_button');
  await search('BLUE');
  await press('blue_water');
  await press('cancel_filter_button');
  await press('make_button');
  expect(screen.getByTestId('dropdown_search_input')).toHaveDisplayValue('BLUE');
  // The kept text still narrows the list, whatever its case, while the tick on 'Blue-Water' is
  // gone.
  expect(screen.queryByTestId('sea_ray')).toBeNull();
  expect(screen.getByTestId('blue_water')).not.toBeChecked();
  expect(onSelect).not.toHaveBeenCalled();
});

test('the only make that is left can be chosen', async () => {
  await show({ makes: ['Sea Ray'] });
  expect(screen.getByText('Any')).toBeOnTheScreen();
  await press('make_button');
  await press('sea_ray');
  await press('apply_filter_button');
  expect(onSelect).toHaveBeenLastCalledWith('["sea-ray"]');
});

test('while the makes load the field only shows that', async () => {
  await show({ loading: true });
  expect(screen.getByTestId('Make_loading')).toBeOnTheScreen();
  // The field is disabled during loading, so this press must have no effect.
  await press('make_button');
  expect(screen.queryByTestId('dropdown_modal')).toBeNull();
});
