/*
 * Checks when `Wrapper` acts as a button.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { Wrapper } from './Wrapper';

// A disabled surface keeps its button role but lets no press through. Without `onPress` it is a
// plain view, and `disabled` does not change that.
test.each([
  { isPressable: true, disabled: false, presses: 1 },
  { isPressable: true, disabled: true, presses: 0 },
  { isPressable: false, disabled: true, presses: 0 },
])('only a surface that can be pressed is a button: %j', async (sample) => {
  const { isPressable, disabled, presses } = sample;
  const onPress = jest.fn();
  await render(
    <Wrapper testID="surface" disabled={disabled} onPress={isPressable ? onPress : undefined} />,
  );
  await userEvent.press(screen.getByTestId('surface'));
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(screen.queryByRole('button') !== null).toBe(isPressable);
});
