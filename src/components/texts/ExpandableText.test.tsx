/*
 * Checks where a plain text is cut and what is on screen when it is closed, opened and closed
 * again. The expected link captions have ordinary spaces although the link draws non-breaking
 * ones, because the matchers normalise whitespace.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ExpandableText } from './ExpandableText';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const whole = () => screen.getByTestId('expandable_text');
const toggle = () => fireEvent.press(screen.getByTestId('expandable_text_toggle'));

// Nine characters still fit and ten do not. In the last case the first nine are "Teak" and five
// spaces, which are dropped before the ellipsis.
test.each([
  ['Teak deck', 'Teak deck'],
  ['Teak decks', 'Teak deck... Show more'],
  ['Teak     deck', 'Teak... Show more'],
])('the plain text %j, cut after 9 characters, is one paragraph: %j', async (text, shown) => {
  await render(<ExpandableText text={text} maxChars={9} />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(whole()).toHaveTextContent(shown);
});

test('the rest of a plain text opens under its beginning, and closes again', async () => {
  const onToggle = jest.fn();
  await render(<ExpandableText text="Teak deck, new sails" maxChars={11} onToggle={onToggle} />);

  await toggle();
  // The cut after 11 characters falls behind the space, so the rest starts at "new"; the pieces
  // are joined without a separator.
  expect(whole()).toHaveTextContent(['Teak deck,', 'new sails', 'Show less'].join(''));

  await toggle();
  // The rest is expected to be gone only after this time on the fake clock.
  await act(() => jest.advanceTimersByTime(300));
  expect(whole()).toHaveTextContent('Teak deck,... Show more');
  expect(onToggle.mock.calls).toEqual([[true], [false]]);
});
