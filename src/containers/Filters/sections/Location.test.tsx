/*
 * Tests Location through a small stateful parent, because the component itself holds neither the
 * switch position nor the accepted zip code. The cases press the switch and type into the zip
 * field, then check which controls are on the screen and what was reported last.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { testDoor } from '@/platform/testDoor';

import { Location } from './Location';

const GRANTED = { enabled: true, available: true };
const onZip = jest.fn();

/**
 * Plays the parent that Location needs: it stores each reported zip code and passes it back, so
 * the slider's condition is evaluated against the new text.
 */
const Block = ({ permissions = GRANTED }) => {
  const [usesPosition, setUsesPosition] = useState(true);
  const [zip, setZip] = useState('33101');
  return (
    <Location
      useCurrentLocation={usesPosition}
      toggleUseLocation={() => setUsesPosition(!usesPosition)}
      locationPermissions={permissions}
      zip={zip}
      onChangeZipCode={(text) => {
        // Records the report before storing it, so the tests can see the empty text sent by the
        // switch.
        onZip(text);
        setZip(text);
      }}
      distance="200"
      unitDistance="Miles"
      onChangeDistance={jest.fn()}
    />
  );
};

const show = (permissions?: typeof GRANTED) =>
  render(<Block permissions={permissions} />, { wrapper: GestureHandlerRootView });
const flip = () => fireEvent.press(screen.getByTestId('toggle_use current location'));
const distance = () => screen.queryByTestId('distance_slider');
const type = async (zip: string) => {
  await fireEvent.changeText(screen.getByTestId('location_search_input'), zip);
  await fireEvent(screen.getByTestId('location_search_input'), 'blur');
};

// The switch starts on, and the alert returns before anything is toggled, so the zip field must
// stay away. Clearing the recorded calls first makes index 0 this case's own alert.
test.each([
  [{ enabled: false, available: false }, 'Unable to gain location access'],
  [{ enabled: true, available: false }, 'Unable to determine location'],
])('without a position the switch explains itself', async (permissions, title) => {
  testDoor.clear();
  await show(permissions);
  await flip();
  expect(testDoor.calls('device.showAlert')[0]?.args[0]).toBe(title);
  expect(screen.queryByTestId('location_search_input')).toBeNull();
});

// Leaving the position empties "33101", so the slider goes. "3310" has four digits and keeps it
// hidden, "33139" brings it back, and the second flip empties the zip code again.
test('a zip code takes the place of the position, and needs five digits', async () => {
  await show();
  expect(distance()).toBeOnTheScreen();
  await flip();
  expect(onZip).toHaveBeenLastCalledWith('');
  expect(distance()).toBeNull();
  await type('3310');
  expect(distance()).toBeNull();
  await type('33139');
  expect(distance()).toBeOnTheScreen();
  await flip();
  expect(onZip).toHaveBeenLastCalledWith('');
});
