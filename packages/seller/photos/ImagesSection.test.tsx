/*
 * Checks the guard against double presses on the remove button, using a small stateful parent so
 * that photos really leave the grid and the next one moves up.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { ImagesSection } from './ImagesSection';

const noop = () => {};

/**
 * Keeps only ids; the other handlers do nothing, as the test presses no other button.
 */
const Photos = () => {
  const [ids, setIds] = useState(['1', '2', '3', '4']);
  return (
    <ImagesSection
      images={ids.map((id) => ({ id, uri: `https://photos.test/${id}.jpg` }))}
      maxImages={12}
      onAddImage={noop}
      onImagePress={noop}
      onRemoveImage={(removed) => setIds(ids.filter((id) => id !== removed))}
      onReorder={noop}
      onLimitPress={noop}
    />
  );
};

test('a double press removes one photo, though the next one lies under the finger', async () => {
  // Switched on before rendering, so that the test controls the time between presses.
  jest.useFakeTimers();
  await render(<Photos />, { wrapper: GestureHandlerRootView });
  // No layout is measured in a test, and the grid draws no tiles before it knows a width, so the
  // event has to be sent by hand.
  await fireEvent(screen.getByTestId('photo_grid'), 'layout', {
    nativeEvent: { layout: { width: 360 } },
  });
  const buttons = () => screen.getAllByLabelText(/^Remove image/);
  // Looks the buttons up afresh for each press. After photo 2 is gone, the second button belongs
  // to photo 3.
  const press = () => fireEvent.press(buttons()[1]!);

  await press();
  await press();
  expect(buttons()).toHaveLength(3);
  // The second press came at once and was ignored, leaving three photos. After 300 ms the same
  // place answers again, and two remain.
  await act(() => jest.advanceTimersByTime(300));
  await press();
  expect(buttons()).toHaveLength(2);
});
