/*
 * Checks what `Expansion` reports over two presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Expansion } from './Expansion';

test('reports each change once the body is shown or hidden', async () => {
  const seen: [boolean, boolean][] = [];
  // Looks for the body at the moment of the call: a report made before rendering would give
  // `[true, false]` for the first press.
  const onOpen = (open: boolean) => seen.push([open, screen.queryByText('Sundancer') !== null]);
  await render(
    <Expansion title="Sea Ray Models" onOpen={onOpen}>
      <Text>Sundancer</Text>
    </Expansion>,
  );
  await fireEvent.press(screen.getByTestId('sea_ray_models_button'));
  await fireEvent.press(screen.getByTestId('sea_ray_models_button'));
  expect(seen).toEqual([
    [true, true],
    [false, false],
  ]);
});
