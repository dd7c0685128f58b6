import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';

import { EnginesSection } from './EnginesSection';
import type { EditListingEngine, EditListingFormValues } from './schema';

let engines: () => EditListingEngine[] | undefined;

const Editor = ({ start }: { start: EditListingEngine[] }) => {
  const form = useForm<EditListingFormValues>({ defaultValues: { engines: start } });
  engines = () => form.getValues('engines');
  return (
    <FormProvider {...form}>
      <EnginesSection />
    </FormProvider>
  );
};

test('a listing without engines has one to fill in, which counts once it is', async () => {
  await render(<Editor start={[]} />);
  expect(screen.queryByText('Remove')).toBeNull();
  expect(engines()).toEqual([]);
  await fireEvent.changeText(screen.getByLabelText('Engine Make, Engine 1'), 'Example');
  expect(engines()).toEqual([{ engineMake: 'Example' }]);
});

test('engines are added and removed; the unit of their power stays', async () => {
  await render(<Editor start={[{ engineMake: 'A' }, { engineMake: 'B', powerUnit: 'kW' }]} />);
  await fireEvent.press(screen.getByLabelText('Remove Engine 1'));
  expect(screen.queryByText('Remove')).toBeNull();
  await fireEvent.changeText(screen.getByLabelText('Total Horsepower, Engine 1'), '90');
  await fireEvent.press(screen.getByText('Add Engine'));
  expect(engines()).toEqual([{ engineMake: 'B', powerUnit: 'kW', totalHorsepower: 90 }, {}]);
});
