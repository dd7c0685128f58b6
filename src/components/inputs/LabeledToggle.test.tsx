/*
 * Checks that the toggle is controlled: a press is reported once, but the switch stays off until
 * the parent renders it with `enabled`. Its test ID is the label in lower case, spaces included.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { LabeledToggle } from './LabeledToggle';

test('reports a press and waits for its owner to switch it', async () => {
  const onToggle = jest.fn();
  const { rerender } = await render(
    <LabeledToggle label="Recent Price Drop" onToggle={onToggle} />,
  );
  const toggle = screen.getByTestId('toggle_recent price drop');
  await fireEvent.press(toggle);
  expect(onToggle).toHaveBeenCalledTimes(1);
  expect(toggle).not.toBeChecked();
  await rerender(<LabeledToggle enabled label="Recent Price Drop" onToggle={onToggle} />);
  expect(toggle).toBeChecked();
});
