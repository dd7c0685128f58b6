/*
 * Checks when the input reveals an invalid value, and how focus changes its border in the
 * meantime.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { legacyColors } from '@/theme';

import { Input } from './Input';

const { border, textInput } = legacyColors;
const ERROR = 'Enter five digits.';

// `valid` is false in all three rows, so the difference comes from the touched and failed-submit
// flags alone. Each row ends with the expected border colour and whether the message is shown.
test.each([
  ['untouched', {}, border, false],
  ['left by the user', { isTouched: true }, textInput.errorBorderColor, true],
  ['after a failed submit', { submitFailed: true }, textInput.errorBorderColor, true],
])('an invalid value, %s', async (_, state, borderColor, showsError) => {
  await render(<Input label="Zip Code" valid={false} showInlineError error={ERROR} {...state} />);
  expect(screen.getByTestId('zip_code_input')).toHaveStyle({ borderColor });
  expect(screen.queryByText(ERROR) !== null).toBe(showsError);
});

test('focus wins over validity until the field is left', async () => {
  const onBlur = jest.fn();
  // The field counts as touched from the start, so its error border would show at once if focus
  // did not override it.
  await render(<Input label="Zip Code" valid={false} isTouched onBlur={onBlur} />);
  const field = screen.getByLabelText('Zip Code');
  await fireEvent(field, 'focus');
  expect(field).toHaveStyle({ borderColor: textInput.focusedBorderColor, borderWidth: 2 });
  await fireEvent(field, 'blur');
  expect(field).toHaveStyle({ borderColor: textInput.errorBorderColor, borderWidth: 1 });
  expect(onBlur).toHaveBeenCalledTimes(1);
});
