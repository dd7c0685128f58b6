/*
 * Tests how LocationControl rewrites the search's fields when the zip code or the switch changes.
 * A local parent applies each change to real state, and the tests inspect the resulting filters as
 * well as the field's text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { store } from '@/store';
import { getLocationPermissionSuccess } from '@/store/slices/app/actions';

import { AppState } from '../../../../jest/AppState';
import type { FilterState } from '../state/types';
import { LocationControl } from './LocationControl';

/**
 * Returns a holder instead of a snapshot: each render writes the newest filters to it, so a test
 * can read state.current after any event.
 */
const show = async (initial: FilterState) => {
  const state = { current: initial };
  // Its handleChange updates from the previous filters, because one press can report several
  // fields in a row and each update has to keep those before it.
  const Control = () => {
    const [filters, setFilters] = useState(initial);
    state.current = filters;
    return (
      <LocationControl
        currentQueryParams={filters}
        handleChange={(field, value) => setFilters((before) => ({ ...before, [field]: value }))}
      />
    );
  };
  await render(
    <AppState>
      <GestureHandlerRootView>
        <Control />
      </GestureHandlerRootView>
    </AppState>,
  );
  return state;
};

const flip = () => fireEvent.press(screen.getByTestId('toggle_use current location'));

// "3310" is stored as "" but stays in the field, so typing can go on. "33109" is complete and is
// stored as typed.
test('a digit taken off a zip code leaves the others, which are no place yet', async () => {
  const state = await show({ zip: '33101' });
  const box = () => screen.getByTestId('location_search_input');
  await fireEvent.changeText(box(), '3310');
  expect(box()).toHaveDisplayValue('3310');
  await fireEvent(box(), 'blur');
  expect(state.current.zip).toBe('');
  await fireEvent.changeText(box(), '33109');
  expect(state.current.zip).toBe('33109');
});

// The permission is dispatched first, since the switch only moves with a location that is enabled
// and available. The first flip drops the named place, the second the coordinates.
test('the switch takes off the place that the search came with', async () => {
  await act(() => store.dispatch(getLocationPermissionSuccess({ lat: 25, long: -80 })));
  const state = await show({ city: 'Miami', state: 'FL', lat: '25', lon: '-80' });
  await flip();
  expect(state.current).toMatchObject({ useCurrentLocation: true, city: '', state: '' });
  await flip();
  expect(state.current).toMatchObject({ useCurrentLocation: false, lat: '', lon: '' });
});
