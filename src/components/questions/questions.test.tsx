/*
 * Checks that a choice question and a free-text question read from and write to a real form. The
 * small form prints its values joined by a bar, so that the test sees the form's state and not
 * just the look of the radios.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useForm, useWatch } from 'react-hook-form';
import { Text } from 'react-native';

import { ControlledBooleanQuestion, ControlledFreeTextQuestion } from './questions';

const Questionnaire = () => {
  // The question brings no answers, so the built-in ones apply, and the default matches one of
  // them.
  const { control } = useForm({ defaultValues: { ready: 'Yes', note: '' } });
  return (
    <>
      <ControlledBooleanQuestion control={control} name="ready" question={{ question: 'Ready?' }} />
      <ControlledFreeTextQuestion control={control} name="note" question={{ question: 'Note' }} />
      <Text testID="values">{Object.values(useWatch({ control })).join('|')}</Text>
    </>
  );
};

test('the form holds the text of the chosen answer and what was typed', async () => {
  await render(<Questionnaire />);
  expect(screen.getByRole('radio', { name: 'Yes' })).toBeChecked();
  await fireEvent.press(screen.getByText('No'));
  await fireEvent.changeText(screen.getByTestId('free-text-input'), 'In spring');
  expect(screen.getByRole('radio', { name: 'No' })).toBeChecked();
  // Both options compare themselves with one field value, so choosing one has to clear the other.
  expect(screen.getByRole('radio', { name: 'Yes' })).not.toBeChecked();
  expect(screen.getByTestId('values')).toHaveTextContent('No|In spring');
});
