/*
 * Checks that a load error swaps the picture's source and is written to the crash log without
 * being recorded as an error.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { testDoor } from '@/platform/testDoor';

import { LoadingImage } from './LoadingImage';

test('a picture that fails gives way to another one, and makes no crash report', async () => {
  const source = 'https://photos.test/1.jpg';
  await render(<LoadingImage source={source} />);
  // A function, because the source has to be read afresh after the error event.
  const shown = () => JSON.stringify(screen.getByTestId('loading_image').props.source);
  expect(shown()).toContain(source);

  await fireEvent(screen.getByTestId('loading_image'), 'error', {
    nativeEvent: { error: 'No such host' },
  });
  expect(shown()).not.toContain(source);
  const told = testDoor.calls('firebase').map(({ op }) => op);
  expect(told).toContain('log');
  expect(told).not.toContain('recordError');
});
