/*
 * Tests the list of saved searches through what a user sees and presses, with the real store and a
 * stubbed navigation. The cases cover the large card, the small card and the empty list.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { navigationRef } from '@/navigation';
import { PlatformHost } from '@/platform/host';
import type { SavedSearchRecord } from '@/queries/savedSearches';
import { store } from '@/store';

import { AppState } from '../../../jest/AppState';
import { SavedSearchesList } from './SavedSearchesList';

/**
 * The id equals the name, which is why the delete test expects 'Long'. The date has no zone and is
 * thus read as local time, so the expected day holds in any time zone.
 */
const record = (name: string, path: string, more: object = {}) =>
  ({
    id: name,
    type: 'boats',
    name,
    savedDate: '2024-03-05T12:00:00',
    search: { path },
    ...more,
  }) as SavedSearchRecord;

const deleteSavedSearch = jest.fn();
/**
 * Calls are recorded but lead nowhere.
 */
const navigate = jest.spyOn(navigationRef, 'navigate').mockReturnValue();
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);

const renderList = (savedSearches: SavedSearchRecord[], typeOfList?: 'SMALL') =>
  render(
    <AppState>
      <SavedSearchesList
        typeOfList={typeOfList}
        savedSearches={savedSearches}
        deleteSavedSearch={deleteSavedSearch}
      />
      <PlatformHost />
    </AppState>,
  );

test('a large card folds away what is beyond three criteria, and asks before it deletes', async () => {
  // The first record has four criteria, one more than a card shows at once, so the fuel type is
  // folded away. The second has neither a name nor criteria and tests both fallbacks.
  await renderList([
    record('Long', 'condition=used&year=2010-&price=-50000&fuelType=diesel'),
    record('', ''),
  ]);
  expect(screen.getByText('Under $50k')).toBeTruthy();
  expect(screen.getAllByText('Date: Mar 05 2024')).toHaveLength(2);
  // Folded rows are absent from the queries until the button is pressed.
  expect(screen.queryByText('Diesel')).toBeNull();
  await fireEvent.press(screen.getByTestId('view_criteria_long_button'));
  expect(screen.getByText('Diesel')).toBeTruthy();

  expect(screen.getByText('UNNAMED')).toBeTruthy();
  expect(screen.getByText('No criteria')).toBeTruthy();
  await fireEvent.press(screen.getByTestId('delete_long_button'));
  // The icon alone must not delete; only the button of the alert does.
  expect(deleteSavedSearch).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Delete'));
  expect(deleteSavedSearch).toHaveBeenCalledWith('Long');
});

test('a saved search with a zip runs around it, with the filters of its body', async () => {
  // The path holds both coordinates and a zip. The zip must win over the device's position, and
  // the dotted key must end up as a nested object in the body, its value still the string '4'.
  const path = 'lat=25&lon=-80&zip=33101&distance=200&safety.seatingCapacity=4';
  await renderList([record('Bay', path)], 'SMALL');
  await fireEvent.press(screen.getByTestId('item-0'));

  expect(store.getState().search).toMatchObject({
    useCurrentLocation: false,
    queryParams: { zip: '33101', distance: '200' },
    bodyParams: { safety: { seatingCapacity: '4' } },
  });
  expect(navigate).toHaveBeenCalledWith('mainTabs', { screen: 'ResultsTab' }, { pop: true });
});

test('without saved searches a new one is a press away', async () => {
  await renderList([]);
  await fireEvent.press(screen.getByText('Create a Custom Search'));
  // Only the last call is checked, so calls recorded by earlier tests don't matter.
  expect(navigate).toHaveBeenLastCalledWith(
    'mainTabs',
    {
      screen: 'ResultsTab',
      params: expect.objectContaining({ openFilters: true }),
    },
    { pop: true },
  );
});
