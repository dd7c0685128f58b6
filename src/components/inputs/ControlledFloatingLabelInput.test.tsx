/*
 * Runs the floating label field inside a real form, with a parser that strips everything but
 * digits and a formatter that puts a dash after the second one.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm, useWatch } from 'react-hook-form';
import { Text } from 'react-native';
import { z } from 'zod';

import { ControlledFloatingLabelInput } from './ControlledFloatingLabelInput';

/**
 * The length applies to the stored digits and not to the shown text: `12-34` is stored as `1234`
 * and passes.
 */
const schema = z.object({ phone: z.string().length(4, 'Four digits, please.') });

const Form = () => {
  const { control, handleSubmit } = useForm({
    resolver: zodResolver(schema),
    defaultValues: { phone: '' },
  });
  // The formatter's lookahead adds the dash only when a third digit follows, so `12` stays `12`
  // and `123` becomes `12-3`.
  return (
    <>
      <ControlledFloatingLabelInput
        control={control}
        name="phone"
        placeholder="Phone"
        keyboardType="phone-pad"
        parser={(text) => text.replace(/\D/g, '')}
        formatter={(digits) => digits.replace(/^(..)(?=.)/, '$1-')}
      />
      <Text testID="stored">{useWatch({ control, name: 'phone' })}</Text>
      <Text onPress={() => void handleSubmit(() => undefined)()}>Send</Text>
    </>
  );
};

test('stores what is parsed, shows what is formatted, complains only after a submit', async () => {
  await render(<Form />);
  const field = screen.getByTestId('form-text-input');
  await fireEvent.changeText(field, '12-3');
  expect(screen.getByTestId('stored')).toHaveTextContent('123');
  expect(field).toHaveDisplayValue('12-3');
  expect(field).toHaveProp('inputMode', 'tel');
  expect(screen.queryByTestId('form-input-error')).toBeNull();

  await fireEvent.press(screen.getByText('Send'));
  // Validation is asynchronous, so its state updates are flushed before the error is looked for.
  await act(async () => undefined);
  expect(screen.getByTestId('form-input-error')).toHaveTextContent('Four digits, please.');
  // Once submitted, the form validates again on each change, so a corrected value clears the
  // message without a second submit.
  await fireEvent.changeText(field, '12-34');
  await act(async () => undefined);
  expect(screen.queryByTestId('form-input-error')).toBeNull();
});
