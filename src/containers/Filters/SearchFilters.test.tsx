/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { API_ROUTES } from '@/constants/apiRoutes';
import { store } from '@/store';
import { setBodyParams } from '@/store/slices/search';
import { DEFAULT_SEARCH_PARAMS } from '@/utils/search/searchFields';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox } from '../../../jest/sandbox';
import { SearchButtons } from './SearchButtons';
import { SearchFilters } from './SearchFilters';
import type { FilterState } from './state/types';

/**
 * Jest lifts the mock below above the imports and lets its factory use outer variables only if
 * their names begin with "mock", so the prefix has to stay.
 */
const mockDrawn: string[] = [];
jest.mock('./sliders/RangeTrack', () => ({
  RangeTrack: ({ name }: { name: string }) => {
    mockDrawn.push(name);
    return null;
  },
}));

/**
 * Renders the filters with a real footer button, so that the tests read the edited search the way
 * a screen would get it.
 */
const show = async (initialState: FilterState = DEFAULT_SEARCH_PARAMS) => {
  const applied = jest.fn();
  const handleClose = jest.fn();
  await render(
    <AppState>
      <GestureHandlerRootView>
        <SearchFilters initialState={initialState} handleClose={handleClose}>
          <SearchFilters.SearchHeader />
          <SearchFilters.Condition />
          <SearchFilters.MainFilters />
          <SearchFilters.AdvancedFilters />
          <SearchButtons handleClose={() => {}} handleSearch={applied} />
        </SearchFilters>
      </GestureHandlerRootView>
    </AppState>,
  );
  // The button is disabled while the facets load, so a press made too early would call nothing.
  // The first argument of the latest call is the edited search; the second would be the facets.
  const apply = async (): Promise<FilterState> => {
    await waitFor(() => expect(screen.getByTestId('search_button')).toBeEnabled());
    await fireEvent.press(screen.getByTestId('search_button'));
    return applied.mock.lastCall[0];
  };
  return { apply, handleClose };
};

// The store and the query client are shared by the tests of this file, so body parameters or
// cached answers left by one test would change the start of the next.
beforeEach(async () => {
  await sandbox.reset();
  queryClient.clear();
  await act(() => store.dispatch(setBodyParams({})));
});

test('a changed filter draws no slider of another', async () => {
  await show();
  for (const name of ['length', 'price', 'draft', 'beam', 'passengerCapacity']) {
    await fireEvent.press(
      screen.getByTestId(`${name}_dropdown_button`, { includeHiddenElements: true }),
    );
  }
  // Five sections are pressed and six different names expected. The Set counts a slider once
  // however often it was drawn.
  expect(new Set(mockDrawn).size).toBe(6);

  // Emptied in place, because the mocked track keeps pushing to this same array.
  mockDrawn.length = 0;
  await fireEvent.press(screen.getByTestId('used_pill'));
  await fireEvent.changeText(screen.getByTestId('length_input_low'), '20');
  await fireEvent(screen.getByTestId('length_input_low'), 'blur');
  // Waiting for the button lets the facets finish loading, so redraws caused by their arrival are
  // part of the check too.
  await waitFor(() => expect(screen.getByTestId('search_button')).toBeEnabled());
  // Two filters were changed, the condition and the length, yet only the length slider may be
  // drawn again.
  expect(new Set(mockDrawn)).toEqual(new Set(['length']));
});

test('the first pill takes a filter off, a second press on another keeps it', async () => {
  const { apply } = await show({ ...DEFAULT_SEARCH_PARAMS, page: 3, fuelType: 'diesel' });
  await fireEvent.press(screen.getByTestId('gas_pill'));
  await fireEvent.press(screen.getByTestId('gas_pill'));
  expect(await apply()).toMatchObject({ fuelType: 'gasoline', page: 3 });

  // More than one filter has an "all" pill. The first one found is skipped, and the next is the
  // one that clears fuelType.
  const [all] = screen.getAllByTestId('all_pill').slice(1);
  await fireEvent.press(all!);
  expect(await apply()).toMatchObject({ fuelType: undefined, page: 1 });
});

test('starts with the ranges of the request body; "Reset" empties them all', async () => {
  const features = { 'predefined.electronics.code': ['radar'] };
  // The lower bound 4 in the request body has to come back as the text '4' in
  // passengerCapacityMin, since the range boxes work with strings.
  const safety = { seatingCapacity: { gt: 4 } };
  await act(() => store.dispatch(setBodyParams({ safety, features })));
  const { apply } = await show({ ...DEFAULT_SEARCH_PARAMS, condition: 'used', city: 'Miami' });
  expect(await apply()).toMatchObject({ passengerCapacityMin: '4', condition: 'used' });

  await fireEvent.press(screen.getByTestId('reset_button'));
  const state = await apply();
  expect(state).toMatchObject({ ...DEFAULT_SEARCH_PARAMS, passengerCapacityMin: '' });
  // toMatchObject ignores extra keys, so a city that survived the reset would go unnoticed without
  // this check.
  expect(state).not.toHaveProperty('city');
  // The empty body shows that the reset dropped the safety range and the features as well, not
  // just the query parameters.
  expect((await sandbox.requests(API_ROUTES.SEARCH)).at(-1)?.body).toEqual({});
});

test('"View boats" takes a box as it stands, though it keeps the focus', async () => {
  const { apply } = await show({ ...DEFAULT_SEARCH_PARAMS, lengthMin: '20', lengthMax: '30' });
  await fireEvent.press(
    screen.getByTestId('length_dropdown_button', { includeHiddenElements: true }),
  );
  const low = screen.getByTestId('length_input_low');
  // No blur follows, so pressing the button has to take in the text by itself.
  await fireEvent(low, 'focus');
  await fireEvent.changeText(low, '');
  expect(await apply()).toMatchObject({ lengthMin: '', lengthMax: '30' });
  await fireEvent.changeText(low, '60');
  // A low end of 60 lies above the high end of 30, and the high end is expected to move up to 60
  // so that the range stays in order.
  expect(await apply()).toMatchObject({ lengthMin: '60', lengthMax: '60' });
});
