/*
 * Checks what a price box displays while it is being typed in and after it loses the focus, with a
 * small stateful parent feeding each reported number back in.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { NumberInput } from './NumberInput';

const Price = ({ start }: { start: number }) => {
  const [value, setValue] = useState<number | null>(start);
  return (
    <NumberInput value={value} onChange={setValue} unit="USD" accessibilityLabel="Price" isPrice />
  );
};

const box = () => screen.getByLabelText('Price');

// Each case starts from "125,000". "125,0005" extends that text and is regrouped at once;
// "19525,000" does not, so its commas wait for the blur.
test.each([
  ['typed on at its end, a price keeps its groups', '125,0005', '1,250,005', '1,250,005'],
  ['changed in the middle, it waits with them', '19525,000', '19525,000', '19,525,000'],
  ['a point may be followed by cents', '125,000.', '125,000.', '125,000'],
  ['what is no number changes nothing', 'x', 'x', '125,000'],
])('%s', async (_case, text, whileTyped, afterwards) => {
  await render(<Price start={125_000} />);
  await fireEvent.changeText(box(), text);
  expect(box()).toHaveProp('value', whileTyped);
  await fireEvent(box(), 'blur');
  expect(box()).toHaveProp('value', afterwards);
});

// Partial texts read as other numbers, "1.25" as 1.25, but must not replace what is being typed.
test('a price with points between its thousands is typed key by key', async () => {
  await render(<Price start={125_000} />);
  await fireEvent.changeText(box(), '');
  for (const key of '1.250.000,00') await fireEvent.changeText(box(), box().props.value + key);
  await fireEvent(box(), 'blur');
  expect(box()).toHaveProp('value', '1,250,000');
});
