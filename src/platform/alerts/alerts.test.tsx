/*
 * Checks alerts through what `PlatformHost` renders, so the host has to be rendered before
 * `showAlert` is called.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { showAlert } from '@/platform/alerts';
import { PlatformHost } from '@/platform/host';

// Covers both effects of a press: the button's callback runs once and the dialog leaves the
// screen.
test('an alert is drawn above the app and its button answers once', async () => {
  const onPress = jest.fn();
  await render(<PlatformHost />);
  await act(() => showAlert('Remove boat?', 'It leaves your list.', [{ text: 'Remove', onPress }]));
  await fireEvent.press(screen.getByText('Remove'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Remove boat?')).toBeNull();
});

// The first alert is not cancelable, yet its `onDismiss` runs, because being replaced does not
// depend on that option. The second passes no buttons and so gets the default OK.
test('the next alert takes the place of one that nobody has answered', async () => {
  const onDismiss = jest.fn();
  await render(<PlatformHost />);
  await act(() => showAlert('Discard changes?', '', [], { onDismiss }));
  await act(() => showAlert('Photo library closed'));
  expect(screen.queryByText('Discard changes?')).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByText('OK'));
  expect(screen.queryByText('Photo library closed')).toBeNull();
});
