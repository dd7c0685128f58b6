/*
 * Checks the timing of `ExpansionSection` against the 300 ms slide of `Collapsible`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ExpansionSection } from './ExpansionSection';

// The slide's timer moves only when `wait` advances the clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test('the body stays until it has slid shut, and a press in between opens it again', async () => {
  const onOpen = jest.fn();
  await render(
    <ExpansionSection title="Boat Features" onOpen={onOpen}>
      <Text>Bow thruster</Text>
    </ExpansionSection>,
  );
  const body = () => screen.queryByText('Bow thruster', { includeHiddenElements: true });
  const press = () => fireEvent.press(screen.getByTestId('pressable_boat features'));

  expect(body()).toBeNull();
  await press();
  expect(body()).not.toBeNull();

  // Reopened after 200 ms, then watched for 400 more: a closing timer left running would have
  // removed the body at 300.
  await press();
  await wait(200);
  await press();
  await wait(400);
  expect(body()).not.toBeNull();

  // At 200 ms the body is still sliding; at 400 the timer has fired.
  await press();
  await wait(200);
  expect(body()).not.toBeNull();
  await wait(200);
  expect(body()).toBeNull();
  expect(onOpen.mock.calls).toEqual([[true], [false], [true], [false]]);
});
