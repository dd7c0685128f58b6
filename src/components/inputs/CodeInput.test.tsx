/*
 * Types into the code field through a small form that holds the code, once with six boxes and once
 * with four.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { CodeInput } from './CodeInput';

const Form = ({ length }: { length?: number }) => {
  const [code, setCode] = useState('');
  return <CodeInput length={length} value={code} onChange={setCode} />;
};

/**
 * Reads the character in each box. A box's first child may be a string or a nested element, whose
 * own children are then joined. Empty boxes give a space, so the result keeps its full length.
 */
const shownDigits = (length: number) =>
  Array.from({ length }, (_, index) => {
    const [text] = screen.getByTestId(`code_input_digit_${index}`).children;
    return typeof text === 'string' ? text : String(text?.children.join(''));
  }).join('');

test.each([6, 4])(
  'a code of %i digits fills its boxes, and a press starts anew',
  async (length) => {
    const user = userEvent.setup();
    await render(<Form length={length} />);
    expect(shownDigits(length)).toBe(' '.repeat(length));

    await user.type(screen.getByTestId('code_input'), '123');
    expect(shownDigits(length)).toBe('123'.padEnd(length));

    // Nine digits have been typed by now, and the excess must be dropped: `123456` for six boxes,
    // `1234` for four.
    await user.type(screen.getByTestId('code_input'), '456789');
    expect(shownDigits(length)).toBe('123456'.slice(0, length));

    await fireEvent.press(screen.getByTestId('code_input_digit_2'));
    expect(shownDigits(length)).toBe(' '.repeat(length));
  },
);
